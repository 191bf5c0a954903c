import type { FlatList } from 'react-native';

/** Lets the lists that stand in this one know where they begin in it. */
export const countFromContent = (_list: FlatList | null) => {};
