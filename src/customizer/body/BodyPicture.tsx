import { useEffect, useRef } from 'react';
import type { BodyDesign } from '../../looks/body-design.ts';
import { TEXTURE_SIDE } from '../../looks/body-layers.ts';
import { drawBodyDesign } from '../../looks/body-texture.ts';

interface Props {
  design: BodyDesign;
  className?: string;
}

/** The design as the robot's body wears it. It follows a finger, which the texture can't. */
export function BodyPicture({ design, className }: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const drawings = useRef({ begun: 0, shown: 0 });

  useEffect(() => {
    const order = drawings.current;
    order.begun++;
    const mine = order.begun;
    void drawBodyDesign(design).then((drawn) => {
      // A drawing that takes longer than the next one comes too late.
      if (!drawn || mine < order.shown) return;
      order.shown = mine;
      canvas.current?.getContext('2d')?.drawImage(drawn, 0, 0);
    });
  }, [design]);

  return <canvas ref={canvas} width={TEXTURE_SIDE} height={TEXTURE_SIDE} className={className} />;
}
