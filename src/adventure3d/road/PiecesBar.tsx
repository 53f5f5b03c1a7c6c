/** How much of the chess set is back; the text beside it says the same. */
export const PiecesBar = ({ got, total }: { got: number; total: number }) => (
  <span aria-hidden="true" className="block h-1.5 overflow-hidden rounded-full bg-violet-200">
    <span
      className="block h-full rounded-full bg-violet-500"
      style={{ width: `${Math.min(100, (100 * got) / total)}%` }}
    />
  </span>
);
