import { useLayoutEffect, useRef } from 'react';

interface VarChipProps {
  name: string;
  value: number;
  color: string;
  icon: string;
}

/** Bexi's place on the screen, as shares of the window. */
const BEXI = { across: 0.5, down: 0.6 };

/** A value that has grown flies up from Bexi, who has just picked it up; a smaller one only hops. */
function showChange(number: HTMLElement, hasGrown: boolean): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  const { left, top, width, height } = number.getBoundingClientRect();
  const [x, y] = [
    innerWidth * BEXI.across - left - width / 2,
    innerHeight * BEXI.down - top - height,
  ];
  number.animate(
    hasGrown
      ? [{ translate: `${x}px ${y}px`, scale: 3 }, { scale: 3.4, offset: 0.35 }, {}]
      : [{ scale: 1.5 }, {}],
    { duration: hasGrown ? 800 : 250, easing: 'ease-in-out' },
  );
}

/** One variable of the child's program. */
export function VarChip({ name, value, color, icon }: VarChipProps) {
  const number = useRef<HTMLElement>(null);
  const last = useRef(value);
  useLayoutEffect(() => {
    if (value !== last.current) showChange(number.current!, value > last.current);
    last.current = value;
  }, [value]);
  return (
    <p
      className="flex h-12 items-center gap-1.5 rounded-full border-2 bg-night-sheet/95 px-3 font-mono text-lg max-lg:gap-1 max-lg:px-2 max-lg:text-base"
      style={{ borderColor: color, color }}
    >
      <span aria-hidden="true" className="font-sans font-extrabold max-md:hidden">
        {icon}
      </span>
      <span className="text-night-soft">{name} =</span>
      <b ref={number} className="ml-[0.4ch] inline-block [text-shadow:0_0_3px_var(--color-night)]">
        {value}
      </b>
    </p>
  );
}
