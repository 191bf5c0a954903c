import type { SamePort } from '@platform/port';
import { changed, commit, getTree } from './commands';
import { layersChanged, openLayers } from './layers';
import { isPlain } from './plain-data';
import { openModals, returnTo, screensOf, type Tree } from './tree';
import type { Props, ScreenAddress } from './types';

export type Port = SamePort<typeof import('./browser-history'), typeof import('./browser-history.web')>;

/**
 * Keeps the browser's history in step with the screens: a screen that comes into view while the last one
 * stays is a new entry, and closing a screen goes back to the entry of the one below. What lies above the
 * screens has an entry like a modal's. An entry knows its screen by id; one whose screen is gone is opened anew
 * from its address.
 */
interface Entry {
  id: string;
  url: string;
  data?: Props;
  address?: ScreenAddress;
}

const entries: Entry[] = [];
let index = 0;
/** The first entry that the browser still has: it forgets the oldest ones of a long visit. */
let oldest = 0;
/** Entries of an earlier load of the page know screens that no longer exist. */
const load = performance.timeOrigin;
export const reloadedData: Props | undefined = window.history.state?.data;
/** A page that is loaded again has a place in the history, which the screen of its address takes. */
let awaitedUrl =
  window.history.state &&
  (window.history.state.longUrl ?? `${location.pathname}${location.search}${location.hash}`);
/** Set while the browser moves because the app told it to. Takes the index of the entry that it has come to. */
let arrive: ((reached: number) => void) | undefined;

/** What is in view, under the address of the nearest screen that has one. */
function entryInView(tree: Tree): Entry | undefined {
  const { root } = tree;
  const stacks = [root?.stacks[root.selected], ...openModals(tree)];
  const tops = stacks.flatMap((stack) => stack?.screens.at(-1) ?? []);
  const { url = '/', data } = tops.findLast((screen) => screen.address)?.address ?? {};
  const top: Pick<Entry, 'id' | 'address'> | undefined = openLayers().at(-1) ?? tops.at(-1);
  return top && { id: top.id, url, data, address: top.address };
}

const isOpen = (id: string) => [...screensOf(getTree()), ...openLayers()].some((one) => one.id === id);

/** Servers refuse much longer ones, and the page could not be loaded again. */
const LONGEST_URL = 2000;

function write(method: 'pushState' | 'replaceState') {
  const { url = '', data } = entries[index] ?? {};
  const longUrl = url.length > LONGEST_URL ? url : undefined;
  const state = { load, index, data: isPlain(data) ? data : undefined, longUrl };
  window.history[method](state, '', longUrl ? longUrl.replace(/[?#].*$/s, '') : url);
}

/** Leaves out the pages that a shopper went through in a frame. Older browsers haven't got it. */
const { navigation } = window as Partial<Window>;

/** A browser tells at once that it has moved. A page that is busy hears of it later, and gets several turns for that. */
async function patience() {
  for (let turns = 0; turns < 10; turns += 1) await new Promise((resolve) => setTimeout(resolve, 30));
}

/** The browser moves to the entry at `index` in its own time; nothing else may be written until it has. */
async function move(steps: number) {
  // Older browsers count a frame's pages as steps, too: they stop short of the entry, or have nothing to tell.
  for (let tries = window.history.length; tries > 0 && steps !== 0; tries -= 1) {
    const arrival = new Promise<number>((resolve) => {
      arrive = resolve;
    });
    const place = navigation?.entries()[(navigation.currentEntry?.index ?? 0) + steps];
    if (navigation && place) navigation.traverseTo(place.key).committed?.catch(() => {});
    else window.history.go(steps);
    const reached = await (navigation ? arrival : Promise.race([arrival, patience()]));
    arrive = undefined;
    if (reached !== undefined) steps = index - reached;
  }
  // After a frame's pages, Safari takes the entry for the one that it has left.
  if (!navigation) write('replaceState');
}

async function follow() {
  const entry = entryInView(getTree());
  if (!entry) return;
  const isReturning = Boolean(awaitedUrl);
  if (entry.url === awaitedUrl) awaitedUrl = undefined;
  const current = entries[index];
  if (current && current.id !== entry.id) {
    // A layer with steps stays when the way back has left one. Pushed anew, Safari's next way back would pass it by.
    const isKept = !entry.address && entries[index + 1]?.id === entry.id;
    if (isOpen(current.id) && !isReturning && !isKept) {
      index += 1;
      entries.splice(index, entries.length, entry);
      write('pushState');
      // Firefox goes on listing entries that it has forgotten.
      const { length } = window.history;
      oldest = Math.max(0, index + 1 - Math.min(length, navigation?.entries().length ?? length));
      return;
    }
    const place = isKept ? index + 1 : entries.slice(0, index).findLastIndex(({ id }) => id === entry.id);
    if (place >= oldest) {
      const steps = place - index;
      index = place;
      await move(steps);
    }
  }
  if (entries[index]?.id === entry.id && entries[index]?.url === entry.url) return;
  entries[index] = entry;
  write('replaceState');
}

/** Brings what an entry knows back into view. */
function show({ id, address }: Entry) {
  const wasOpen = isOpen(id);
  const layers = openLayers();
  const above = layers.slice(layers.findIndex((layer) => layer.id === id) + 1);
  for (const layer of above.toReversed()) layer.close();
  if (wasOpen) commit(returnTo(getTree(), id));
  else address?.reopen();
}

window.addEventListener('popstate', ({ state }) => {
  if (arrive) {
    arrive(state?.index ?? index);
    return;
  }
  if (state?.load !== load) {
    window.location.reload();
    return;
  }
  const steps = index - state.index;
  const entry = entries[state.index];
  if (!entry) return;
  if (!isOpen(entry.id) && !entry.address) {
    // A closed modal doesn't come back: what it answered has been used. The way leads past it, if it leads anywhere.
    if (steps > 0) window.history.back();
    else if (entries[state.index + 1]) window.history.forward();
    else void move(steps);
    return;
  }
  index = state.index;
  show(entry);
});

let following = Promise.resolve();
const followSoon = () => {
  // Commands given in one go make one entry. An address that the browser refuses leaves the last one there.
  following = following.then(follow).catch(() => {});
};
changed.subscribe(followSoon);
layersChanged.subscribe(followSoon);
