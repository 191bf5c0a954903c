/** A mouse that moves less between down and up has pressed something. In points, like all below. */
const LONGEST_PRESS = 5;
/** A touchpad takes finer steps than a wheel, and moves rows without help. */
const SMALLEST_NOTCH = 20;

/** Lets a mouse drag the row. What lies under the mouse is not pressed by that. */
export function followDrag(row: HTMLElement) {
  let start = { x: 0, offset: 0 };
  let snapping = '';
  let isDragging = false;

  row.addEventListener('pointerdown', ({ clientX }) => {
    start = { x: clientX, offset: row.scrollLeft };
  });
  row.addEventListener('pointermove', ({ pointerType, pointerId, buttons, clientX }) => {
    const distance = clientX - start.x;
    const canDrag = pointerType === 'mouse' && buttons === 1 && row.scrollWidth > row.clientWidth;
    if (!canDrag || (!isDragging && Math.abs(distance) <= LONGEST_PRESS)) return;
    if (!isDragging) {
      isDragging = true;
      row.setPointerCapture(pointerId);
      snapping = row.style.scrollSnapType;
      row.style.scrollSnapType = 'none';
    }
    row.scrollLeft = start.offset - distance;
  });
  row.addEventListener('lostpointercapture', () => {
    snapOnwards(row, snapping, Math.sign(row.scrollLeft - start.offset));
    // The browser makes a click of every release, right after it.
    setTimeout(() => {
      isDragging = false;
    });
  });
  const keepFromPressing = (click: MouseEvent) => {
    if (!isDragging) return;
    click.preventDefault();
    click.stopPropagation();
  };
  row.addEventListener('click', keepFromPressing, { capture: true });
  // Nor are its texts marked, or its links and pictures taken along.
  for (const type of ['selectstart', 'dragstart']) {
    row.addEventListener(type, (event) => event.preventDefault());
  }
}

/** Glides to the next place to snap to. The browser alone knows where that is, and would jump there. */
function snapOnwards(row: HTMLElement, snapping: string, direction: number) {
  const offset = row.scrollLeft;
  row.style.scrollSnapType = snapping;
  row.scrollBy({ left: direction });
  const distance = row.scrollLeft - offset;
  row.style.scrollSnapType = 'none';
  row.scrollLeft = offset;
  row.scrollBy({ left: distance, behavior: 'smooth' });
  row.style.scrollSnapType = snapping;
}

/** Lets the wheel of a mouse roll the row, as far as it goes; then the page rolls on. */
export function followWheel(row: HTMLElement) {
  // The mouse has to be moved to the row first: a page that is rolled past a still one isn't stopped by its rows.
  let isAimedAt = false;
  row.addEventListener('pointermove', ({ movementX, movementY }) => {
    if (movementX !== 0 || movementY !== 0) isAimedAt = true;
  });
  row.addEventListener('pointerleave', () => {
    isAimedAt = false;
  });
  const roll = (wheel: WheelEvent) => {
    const { deltaX, deltaY, ctrlKey, shiftKey } = wheel;
    // Browsers roll sideways with the shift key, and zoom with the control key.
    if (deltaX !== 0 || ctrlKey || shiftKey) return;
    if (Math.abs(deltaY) < SMALLEST_NOTCH) isAimedAt = false;
    const room = deltaY < 0 ? row.scrollLeft : row.scrollWidth - row.clientWidth - row.scrollLeft;
    // Offsets are fractions where the page is zoomed.
    if (!isAimedAt || room < 1) return;
    wheel.preventDefault();
    row.scrollBy({ left: deltaY, behavior: 'smooth' });
  };
  row.addEventListener('wheel', roll, { passive: false });
}
