import { screenAppeared } from './navigation';

const canHaveFocus = (element: Element) => element.checkVisibility() && !element.closest('[inert]');

/**
 * A browser reads only new pages out. A screen that comes later begins at its title, unless something of it has the
 * focus already.
 */
screenAppeared.subscribe(() =>
  requestAnimationFrame(() => {
    const { activeElement, body } = document;
    // What the new screen covers keeps the focus for a moment.
    if (activeElement && activeElement !== body && canHaveFocus(activeElement)) return;
    const title = [...document.querySelectorAll<HTMLElement>('[role=heading]')].find(canHaveFocus);
    if (!title) return;
    title.tabIndex = -1;
    title.style.outline = 'none';
    title.focus({ preventScroll: true });
  }),
);

/** The navigators hide what lies below a see-through screen from readers alone. The keyboard can't go there either. */
new MutationObserver((changes) => {
  for (const { target } of changes) {
    const isOutermost = target instanceof HTMLElement && !target.parentElement?.closest('[aria-hidden]');
    if (isOutermost) target.inert = target.ariaHidden === 'true';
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
