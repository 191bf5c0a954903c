/** How many letters have to be added, removed or replaced to turn one text into the other. */
function editDistance(from: string, to: string): number {
  // One row of the usual table: the distances from the letters so far to each beginning of the other text.
  let row = Array.from({ length: to.length + 1 }, (_, length) => length);
  for (let index = 0; index < from.length; index += 1) {
    const next = [index + 1];
    for (let end = 0; end < to.length; end += 1) {
      const [before = 0, above = 0] = row.slice(end, end + 2);
      const left = next[end] ?? 0;
      next.push(from[index] === to[end] ? before : 1 + Math.min(before, above, left));
    }
    row = next;
  }
  return row.at(-1) ?? 0;
}

/** The title most like the text, without regard to case; of equals the first. */
export function closestMatch(text: string, titles: readonly string[]): string | undefined {
  const distances = titles.map((title) => editDistance(text.toLowerCase(), title.toLowerCase()));
  return titles[distances.indexOf(Math.min(...distances))];
}
