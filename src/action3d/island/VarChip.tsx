interface VarChipProps {
  name: string;
  value: number;
  color: string;
  icon: string;
}

/** One variable of the child's program. Its value jumps up when it changes. */
export const VarChip = ({ name, value, color, icon }: VarChipProps) => (
  <p
    className="flex h-12 items-center gap-1.5 rounded-full border-2 bg-night-sheet/95 px-3 font-mono text-lg max-lg:gap-1 max-lg:px-2 max-lg:text-base"
    style={{ borderColor: color, color }}
  >
    <span aria-hidden="true" className="font-sans font-extrabold max-md:hidden">
      {icon}
    </span>
    <span className="text-night-soft">{name} =</span>
    <b
      key={value}
      className="inline-block origin-left transition duration-700 ease-[cubic-bezier(0.2,1.6,0.4,1)] motion-safe:starting:scale-220"
    >
      {value}
    </b>
  </p>
);
