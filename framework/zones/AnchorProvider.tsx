import { type ComponentRef, createContext, type ReactNode, type RefObject, useState } from 'react';
import type { HostInstance, ScrollView } from 'react-native';

type RootRef = RefObject<ComponentRef<typeof ScrollView> | null>;
export type AnchorRef = RefObject<HostInstance | null>;

/** Knows the parts of a page that can be scrolled to, and what scrolls. */
interface AnchorService {
  /** Lasts until the returned function is called. */
  register: (nativeID: string, anchor: AnchorRef) => () => void;
  retriveFromCache: (nativeID: string) => AnchorRef | undefined;
  getRootRef: () => RootRef | undefined;
}

function makeAnchorService(rootRef?: RootRef): AnchorService {
  const anchors = new Map<string, AnchorRef>();
  return {
    register: (nativeID, anchor) => {
      anchors.set(nativeID, anchor);
      return () => {
        // Another part may have taken the name since.
        if (anchors.get(nativeID) === anchor) anchors.delete(nativeID);
      };
    },
    retriveFromCache: (nativeID) => anchors.get(nativeID),
    getRootRef: () => rootRef,
  };
}

/** A page that doesn't scroll has anchors all the same. */
export const AnchorContext = createContext(makeAnchorService());

export function AnchorProvider({ rootRef, children }: { rootRef: RootRef; children?: ReactNode }) {
  const [service] = useState(() => makeAnchorService(rootRef));
  return <AnchorContext value={service}>{children}</AnchorContext>;
}
