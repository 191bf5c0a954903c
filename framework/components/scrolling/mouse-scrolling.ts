/** A mouse that moves less between down and up has pressed something. In points, like all below. */
const LONGEST_PRESS = 5;
/** A touchpad takes finer steps than a wheel, and moves rows without help. */
const SMALLEST_NOTCH = 20;

interface Grip {
  /** Where the mouse was pressed down. */
  x: number;
  /** How far the row had been moved then. */
  offset: number;
  snapping: string;
}

/** An enlarged picture follows the pointer by itself, and keeps the system from moving the row under a finger, too. */
function followsItself(target: EventTarget | null, row: HTMLElement): boolean {
  if (!(target instanceof Element) || target === row) return false;
  return getComputedStyle(target).touchAction === 'none' || followsItself(target.parentElement, row);
}

/** Lets a mouse drag the row. What lies under the mouse is not pressed by that. */
export function followDrag(row: HTMLElement) {
  let grip: Grip | undefined;
  let isDragging = false;

  row.addEventListener('pointerdown', ({ target, pointerType, button, clientX }) => {
    const isPress = pointerType === 'mouse' && button === 0;
    const canDrag = isPress && row.scrollWidth > row.clientWidth && !followsItself(target, row);
    grip = canDrag ? { x: clientX, offset: row.scrollLeft, snapping: row.style.scrollSnapType } : undefined;
    // Firefox would roll it back at its edge, as if texts were being marked.
    if (canDrag) row.style.userSelect = 'none';
  });
  row.addEventListener('pointermove', ({ pointerId, buttons, clientX }) => {
    if (!grip || buttons === 0) return;
    const distance = clientX - grip.x;
    if (!isDragging && Math.abs(distance) <= LONGEST_PRESS) return;
    isDragging = true;
    // Follows the mouse beyond its edges, too.
    row.setPointerCapture(pointerId);
    row.style.scrollSnapType = 'none';
    row.scrollLeft = grip.offset - distance;
  });
  row.addEventListener('lostpointercapture', () => {
    if (grip) snapOnwards(row, grip);
    // The browser makes a click of every release, right after it.
    setTimeout(() => {
      isDragging = false;
    });
  });
  row.addEventListener('pointerleave', () => {
    grip = undefined;
    row.style.userSelect = '';
  });

  const keepFromPressing = (click: MouseEvent) => {
    if (!isDragging) return;
    click.preventDefault();
    click.stopPropagation();
  };
  row.addEventListener('click', keepFromPressing, { capture: true });
  // Nor are its texts marked, or its links and pictures taken along.
  for (const type of ['selectstart', 'dragstart']) {
    row.addEventListener(type, (event) => grip && event.preventDefault());
  }
}

/** Glides to the next place to snap to. The browser alone knows where that is, and would jump there. */
function snapOnwards(row: HTMLElement, grip: Grip) {
  const offset = row.scrollLeft;
  row.style.scrollSnapType = grip.snapping;
  if (getComputedStyle(row).scrollSnapType === 'none') return;
  // More than halfway it is there by now, and would go on to the next but one.
  const onwards = Math.sign(offset - grip.offset);
  if ((row.scrollLeft - offset) * onwards <= 0) row.scrollBy({ left: onwards });
  const distance = row.scrollLeft - offset;
  row.style.scrollSnapType = 'none';
  row.scrollLeft = offset;
  row.scrollBy({ left: distance, behavior: 'smooth' });
  row.style.scrollSnapType = grip.snapping;
}

/**
 * Lets the wheel of a mouse roll the row, as far as it goes; then the page rolls on. Items as wide as the row, such as the
 * pictures of a product, may fill the screen: there the wheel is the way past them, and the mouse drags them.
 */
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
    const item = row.firstElementChild?.firstElementChild;
    if (!isAimedAt || room < 1 || item?.clientWidth === row.clientWidth) return;
    wheel.preventDefault();
    row.scrollBy({ left: deltaY, behavior: 'smooth' });
  };
  row.addEventListener('wheel', roll, { passive: false });
}
