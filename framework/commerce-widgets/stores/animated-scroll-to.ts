/** An element of a web page that holds a row. */
interface ScrollingRow {
  scrollLeft: number;
  style: { scrollSnapType: string };
}

/** Slow at both ends. */
const smoothStep = (part: number) => part * part * (3 - 2 * part);

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Scrolls a row within so many milliseconds. It ends sooner where the row does, or when something else moves the row. */
export async function animatedScrollTo(row: ScrollingRow, target: number, duration: number): Promise<void> {
  const time = Math.round(duration);
  if (time < 0) throw new Error('bad duration');
  const start = row.scrollLeft;
  const distance = Math.round(target) - start;
  const startTime = Date.now();
  const { scrollSnapType } = row.style;
  row.style.scrollSnapType = 'none';

  for (;;) {
    const part = time === 0 ? 1 : Math.min((Date.now() - startTime) / time, 1);
    const next = Math.round(start + distance * smoothStep(part));
    const before = row.scrollLeft;
    row.scrollLeft = next;
    const reached = row.scrollLeft;
    const isAtItsEnd = reached === before && reached !== next;
    if (part === 1 || isAtItsEnd) break;
    await nextFrame();
    if (row.scrollLeft !== reached) break;
  }
  row.style.scrollSnapType = scrollSnapType;
}
