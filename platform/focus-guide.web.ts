import { screenAppeared } from './navigation';

const canHaveFocus = (element: Element) => element.checkVisibility() && !element.closest('[inert]');

/** Where a new screen is read from: a dialog tells its title by itself. */
const beginnings = '[role=dialog], [role=heading]';

/** A browser reads new pages out, but not the screens that come later. One that takes the focus itself may keep it. */
screenAppeared.subscribe(() =>
  requestAnimationFrame(() => {
    const { activeElement, body } = document;
    // What the new screen covers keeps the focus for a moment.
    if (activeElement && activeElement !== body && canHaveFocus(activeElement)) return;
    const beginning = [...document.querySelectorAll<HTMLElement>(beginnings)].find(canHaveFocus);
    if (!beginning) return;
    beginning.tabIndex = -1;
    beginning.style.outline = 'none';
    beginning.focus({ preventScroll: true });
  }),
);

/** The navigators hide what lies below a see-through screen from readers alone. The keyboard can't go there either. */
new MutationObserver((changes) => {
  for (const { target } of changes) {
    if (target instanceof HTMLElement) target.inert = target.ariaHidden === 'true';
  }
}).observe(document.body, { subtree: true, attributeFilter: ['aria-hidden'] });

/** A button that is disabled loses the focus. One that only loads gets it back, unless the shopper has gone on. */
window.addEventListener('focusout', ({ target }) => {
  if (!(target instanceof HTMLButtonElement) || !target.disabled) return;
  const change = new MutationObserver(() => {
    change.disconnect();
    if (document.activeElement === document.body) target.focus({ preventScroll: true });
  });
  change.observe(target, { attributeFilter: ['disabled'] });
});

/** Bars float over some screens. What the keyboard leads to is scrolled clear of them. */
const clearOfBars = document.createElement('style');
clearOfBars.textContent = '[tabindex], button, input, select { scroll-margin: 60px 0 85px }';
document.head.append(clearOfBars);
