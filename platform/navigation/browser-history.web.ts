import { changed, commit, getTree } from './commands';
import { openModals, returnTo, screensOf, type Tree } from './tree';
import type { ScreenAddress } from './types';

/**
 * Keeps the browser's history in step with the screens: a screen that comes into view while the last one
 * stays is a new entry, and closing a screen goes back to the entry of the one below. An entry knows its
 * screen by id; one whose screen is gone is opened anew from its address.
 */
interface Entry {
  screenId: string;
  url: string;
  address?: ScreenAddress;
}

const entries: Entry[] = [];
let index = 0;
/** Entries of an earlier load of the page know screens that no longer exist. */
const load = performance.timeOrigin;
/** A page that is loaded again has a place in the history, which the screen of its address takes. */
let isReturning = window.history.state !== null && window.location.pathname !== '/';
/** Set while the browser moves because the app told it to. */
let arrive: (() => void) | undefined;

/** What is in view, under the address of the nearest screen that has one. */
function entryInView(tree: Tree): Entry | undefined {
  const { root } = tree;
  const layers = [root?.stacks[root.selected], ...openModals(tree)];
  const tops = layers.flatMap((stack) => stack?.screens.at(-1) ?? []);
  const top = tops.at(-1);
  const url = tops.findLast((screen) => screen.address)?.address?.url ?? '/';
  return top && { screenId: top.id, url, address: top.address };
}

const isOpen = (screenId: string) => screensOf(getTree()).some((screen) => screen.id === screenId);

const write = (method: 'pushState' | 'replaceState') =>
  window.history[method]({ load, index }, '', entries[index]?.url);

/** The browser moves in its own time; nothing else may be written until it has. */
const move = (steps: number) =>
  new Promise<void>((resolve) => {
    arrive = resolve;
    // Pages that a shopper went through in a frame are steps for `go`. Older browsers know no other way.
    const { navigation } = window as Partial<Window>;
    const place = navigation?.entries()[(navigation.currentEntry?.index ?? 0) + steps];
    if (navigation && place) navigation.traverseTo(place.key).committed?.catch(() => {});
    else window.history.go(steps);
  });

async function follow() {
  const entry = entryInView(getTree());
  if (!entry) return;
  const current = entries[index];
  if (current && current.screenId !== entry.screenId) {
    if (isOpen(current.screenId) && !isReturning) {
      index += 1;
      entries.splice(index, entries.length, entry);
      write('pushState');
      return;
    }
    isReturning = false;
    const earlier = entries.slice(0, index).findLastIndex(({ screenId }) => screenId === entry.screenId);
    if (earlier >= 0) {
      const steps = earlier - index;
      index = earlier;
      await move(steps);
    }
  }
  if (entries[index]?.screenId === entry.screenId && entries[index]?.url === entry.url) return;
  entries[index] = entry;
  write('replaceState');
}

window.addEventListener('popstate', ({ state }) => {
  if (arrive) {
    arrive();
    arrive = undefined;
    return;
  }
  if (state?.load !== load) {
    window.location.reload();
    return;
  }
  const steps = index - state.index;
  const entry = entries[state.index];
  if (!entry) return;
  if (!isOpen(entry.screenId) && !entry.address) {
    // A closed modal doesn't come back: what it answered has been used. The way back leads past it.
    if (steps > 0) window.history.back();
    else void move(steps);
    return;
  }
  index = state.index;
  if (isOpen(entry.screenId)) commit(returnTo(getTree(), entry.screenId));
  else entry.address?.reopen();
});

let following = Promise.resolve();
changed.subscribe(() => {
  // Commands given in one go make one entry. An address that the browser refuses leaves the last one there.
  following = following.then(follow).catch(() => {});
});
