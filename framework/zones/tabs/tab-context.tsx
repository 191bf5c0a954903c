import { createContext, type ReactNode, use } from 'react';

interface Tabs {
  /** The first one is 1. */
  currentTab: number;
  setCurrentTab: (tab: number) => void;
  tabCount: number;
  /** Zero until the tabs have been laid out. */
  oneTabWidth: number;
  setOneTabWidth: (width: number) => void;
}

/** Outside a zone there is one tab, and nothing to switch. */
const TabContext = createContext<Tabs>({
  currentTab: 1,
  setCurrentTab: () => {},
  tabCount: 1,
  oneTabWidth: 0,
  setOneTabWidth: () => {},
});

export const TabContextProvider = ({ value, children }: { value: Tabs; children?: ReactNode }) => (
  <TabContext value={value}>{children}</TabContext>
);

export const useTabContext = (): Tabs => use(TabContext);
