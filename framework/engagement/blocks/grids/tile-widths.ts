/** The width of the tiles in a row, in whole points, and that of the last one, which takes what is then left over. */
export function tileWidths(room: number, columns: number, gap: number): { width: number; last: number } {
  const all = room - gap * (columns - 1);
  const width = Math.round(all / columns);
  return { width, last: all - width * (columns - 1) };
}
