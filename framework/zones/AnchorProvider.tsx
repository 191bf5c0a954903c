import { type ComponentRef, createContext, type ReactNode, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

type RootRef = RefObject<ComponentRef<typeof ScrollView> | null>;

/** What scrolls when a part of the page is to come into view. */
export const AnchorContext = createContext<RootRef | undefined>(undefined);

export const AnchorProvider = ({ rootRef, children }: { rootRef: RootRef; children?: ReactNode }) => (
  <AnchorContext value={rootRef}>{children}</AnchorContext>
);
