import { useSyncExternalStore } from 'react';
import { changed, getTree } from './commands';
import type { Tree } from './tree';

let version = 0;
changed.subscribe(() => {
  version += 1;
});

/** The tree, drawing the caller again after every change of it or of the options. */
export function useNavigationTree(): Tree {
  useSyncExternalStore(
    changed.subscribe,
    () => version,
    () => version,
  );
  return getTree();
}

/** A value read from the tree, drawing the caller again only when it changes. */
export function useFromTree<Value>(read: (tree: Tree) => Value): Value {
  const get = () => read(getTree());
  return useSyncExternalStore(changed.subscribe, get, get);
}
