/** Softens a field of so many columns: each value becomes the mean of those around it, twice over. */
export function blurred(field: Float32Array, columns: number, radius: number): Float32Array {
  const reach = Math.max(1, Math.round(radius));
  const once = blurColumns(blurRows(field, columns, reach), columns, reach);
  return blurColumns(blurRows(once, columns, reach), columns, reach);
}

function blurRows(field: Float32Array, columns: number, reach: number): Float32Array {
  const result = new Float32Array(field.length);
  const share = 1 / (2 * reach + 1);
  for (let start = 0; start < field.length; start += columns) {
    const first = field[start] ?? 0;
    const last = field[start + columns - 1] ?? 0;
    let sum = first * (reach + 1);
    for (let at = 0; at < reach; at += 1) sum += at < columns ? (field[start + at] ?? 0) : last;
    for (let at = 0; at < columns; at += 1) {
      sum += at + reach < columns ? (field[start + at + reach] ?? 0) : last;
      sum -= at > reach ? (field[start + at - reach - 1] ?? 0) : first;
      result[start + at] = sum * share;
    }
  }
  return result;
}

/** Goes through the rows as well, with a running sum for each column: so memory is read in its order. */
function blurColumns(field: Float32Array, columns: number, reach: number): Float32Array {
  const result = new Float32Array(field.length);
  const rows = field.length / columns;
  const share = 1 / (2 * reach + 1);
  const sums = new Float32Array(columns);
  const change = (row: number, sign: 1 | -1) => {
    const start = Math.max(0, Math.min(rows - 1, row)) * columns;
    for (let at = 0; at < columns; at += 1) sums[at] = (sums[at] ?? 0) + sign * (field[start + at] ?? 0);
  };
  for (let row = -reach; row < reach; row += 1) change(row, 1);
  for (let row = 0; row < rows; row += 1) {
    change(row + reach, 1);
    const start = row * columns;
    for (let at = 0; at < columns; at += 1) result[start + at] = (sums[at] ?? 0) * share;
    change(row - reach, -1);
  }
  return result;
}
