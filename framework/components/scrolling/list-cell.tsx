import type { FlatListProps } from 'react-native';

/** Given to a list whose items may still grow while they are shown. */
export const listCell: Pick<FlatListProps<unknown>, 'CellRendererComponent'> = {};
