/** The rows of a table that are wanted by a piece of their names, or all. */
export const wantedRows = <Row>(
  table: Record<string, Row>,
  wanted: readonly string[],
): Array<[string, Row]> =>
  Object.entries(table).filter(([name]) => wanted.length === 0 || wanted.some((part) => name.includes(part)));

/** Shows what was measured. What is above its limit makes the bench fail, once all the rest is measured too. */
export function showRows(rows: Record<string, object>, excesses: readonly string[]): void {
  console.table(rows);
  for (const excess of excesses) console.error(`✗ ${excess}`);
  if (excesses.length > 0) process.exitCode = 1;
}
