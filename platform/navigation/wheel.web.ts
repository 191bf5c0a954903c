import { columnStyle } from '@platform/app-window.web';

const LINE = 16;

/** Moves the innermost thing around the element that can still go that way, as a browser does. */
function scrollAround(start: Element | null, distance: number) {
  for (let element = start; element; element = element.parentElement) {
    if (!/auto|scroll/.test(getComputedStyle(element).overflowY)) continue;
    const before = element.scrollTop;
    element.scrollTop += distance;
    if (element.scrollTop !== before) return;
  }
}

/** On a wide window the wheel also turns beside the app, and is meant for what is in view at that height. */
window.addEventListener(
  'wheel',
  ({ clientX, clientY, deltaY, deltaMode, ctrlKey }) => {
    const middle = window.innerWidth / 2;
    const isBeside = Math.abs(clientX - middle) > columnStyle.maxWidth / 2;
    // With this key it zooms the page.
    if (!isBeside || ctrlKey) return;
    const distance = deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : deltaY * LINE;
    scrollAround(document.elementFromPoint(middle, clientY), distance);
  },
  { passive: true },
);
