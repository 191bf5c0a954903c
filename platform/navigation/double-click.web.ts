import { getTree } from './commands';
import { visibleScreens } from './tree';

/** The screen that the last click was on. */
let clicked: string | undefined;

/** The first click of a double click may open a screen at once, which the second one is not meant for. */
window.addEventListener(
  'click',
  (event) => {
    const screen = visibleScreens(getTree()).at(-1);
    if (event.detail > 1 && screen !== clicked) {
      event.stopPropagation();
      event.preventDefault();
    }
    clicked = screen;
  },
  { capture: true },
);
