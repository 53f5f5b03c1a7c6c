const TIPS = [
  { size: 0.21, color: '#0b2942' },
  { size: 0.14, color: '#67e8f9' },
];

/**
 * An arrow on the floor that points to where "forward" leads. It shows through whatever covers it,
 * since the robot has no face when seen from behind.
 */
export const ForwardArrow = () => (
  <group position={[0, 0.08, 0.62]} rotation-x={-Math.PI / 2}>
    {TIPS.map(({ size, color }, index) => (
      <mesh key={color} renderOrder={index + 1}>
        <circleGeometry args={[size, 3, -Math.PI / 2]} />
        <meshBasicMaterial color={color} transparent depthTest={false} toneMapped={false} />
      </mesh>
    ))}
  </group>
);
