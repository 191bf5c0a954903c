import equal from 'fast-deep-equal';
import { useRef, useSyncExternalStore } from 'react';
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

/** The same for plain data, which are compared by what they hold. */
export function useLookFromTree<Look>(read: (tree: Tree) => Look): Look {
  const last = useRef<Look>(undefined);
  return useFromTree((tree) => {
    const look = read(tree);
    if (!last.current || !equal(last.current, look)) last.current = look;
    return last.current;
  });
}
