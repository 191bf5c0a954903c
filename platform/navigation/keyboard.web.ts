import { dismissModal, getTree, isShown, screenAppeared, screenDisappeared } from './commands';
import { openLayers } from './layers';
import { openModals, visibleScreens } from './tree';

/** Escape does for what lies on top what the back key does on a phone. */
function leave(event: KeyboardEvent) {
  const layer = openLayers().at(-1);
  const modal = openModals(getTree()).at(-1);
  if (layer) {
    layer.close();
    // The browser would now close the next dialog by itself.
    event.preventDefault();
  } else if (modal) void dismissModal(modal.id);
}

/** What the toolkit leaves to the browser, which knows these keys on real links and buttons only. */
const pressedWith: Record<string, string | undefined> = { Enter: '[role=link]:not(a)', ' ': '[role=tab]' };

function press(event: KeyboardEvent) {
  const pressed = pressedWith[event.key];
  if (!pressed || !(event.target instanceof HTMLElement) || !event.target.matches(pressed)) return;
  // Else the key also presses what the press opens.
  event.preventDefault();
  event.target.click();
}

/** Which child it is of each element around it. */
const pathOf = (element: Element): number[] =>
  element.parentElement
    ? [...pathOf(element.parentElement), [...element.parentElement.children].indexOf(element)]
    : [];

/** What had the focus last on each screen, and where it stood: deep in a stack, a screen is drawn anew meanwhile. */
const focused = new Map<string | undefined, { element: WeakRef<HTMLElement>; path: number[] }>();
const topScreen = () => visibleScreens(getTree()).at(-1);

window.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement)
    focused.set(topScreen(), { element: new WeakRef(target), path: pathOf(target) });
});

function focusAgain(screenId: string | undefined) {
  const last = focused.get(screenId);
  if (!last) return;
  const element = last.element.deref();
  const successor = last.path.reduce<Element | undefined>(
    (around, index) => around?.children[index],
    document.documentElement,
  );
  const found = element?.isConnected ? element : successor;
  if (found instanceof HTMLElement) found.focus({ preventScroll: true });
}

/** Whoever closes a screen goes on where they opened it; the browser would begin at the top of the page. */
const goOn = () =>
  requestAnimationFrame(() => {
    if (document.activeElement === document.body) focusAgain(topScreen());
  });
screenDisappeared.subscribe(({ componentId }) => {
  if (!isShown(componentId)) focused.delete(componentId);
  goOn();
});
// One that is closed before it was drawn has never been in view.
screenAppeared.subscribe(goOn);

// On the way down, because the toolkit keeps the keys that it knows from coming up again.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape') leave(event);
    else press(event);
  },
  { capture: true },
);
