import { useFrame } from '@react-three/fiber';
import { useState } from 'react';
import { SceneLabel } from '../../../gamekit/SceneLabel.tsx';
import { type CourseItem, itemsOf } from '../course.ts';
import type { CourseRun } from '../rules/run.ts';

/** How far before a sign its text shows, and how far behind. */
const SHOWN = { before: 7, behind: 4 } as const;

function signBeside({ level, hero }: CourseRun): CourseItem<'sign'> | undefined {
  return itemsOf(level, 'sign').find(({ z, y = 0 }) => {
    const ahead = hero.pos.z - z;
    return ahead > -SHOWN.behind && ahead < SHOWN.before && Math.abs(hero.pos.y - y) < 5;
  });
}

/** What the sign says that the hero comes by. */
export function SignLabel({ run }: { run: CourseRun }) {
  const [sign, setSign] = useState(() => signBeside(run));
  useFrame(() => {
    const next = signBeside(run);
    if (next !== sign) setSign(next);
  });
  return (
    sign && (
      <SceneLabel key={sign.z} position={[sign.x, (sign.y ?? 0) + 2.5, sign.z]}>
        <p dir="rtl" className="course-bubble wide">
          {sign.key && <kbd dir="ltr">{sign.key}</kbd>}
          {sign.text}
        </p>
      </SceneLabel>
    )
  );
}
