import { screenAppeared, screenDisappeared } from './navigation';

/**
 * A browser reads only new pages out. A screen that takes the place of another begins at its title, unless something
 * of it has the focus already.
 */
const goToTitle = () =>
  requestAnimationFrame(() => {
    const { activeElement, body } = document;
    // What the new screen covers keeps the focus for a moment.
    if (activeElement !== body && activeElement?.checkVisibility()) return;
    const headings = [...document.querySelectorAll<HTMLElement>('[role=heading]')];
    const title = headings.find((heading) => heading.checkVisibility());
    if (!title) return;
    title.tabIndex = -1;
    title.style.outline = 'none';
    title.focus({ preventScroll: true });
  });

const stop = screenDisappeared.subscribe(() => {
  stop();
  screenAppeared.subscribe(goToTitle);
});
