import { RefreshControl, type RefreshControlProps } from 'react-native';

/** Given to a list as its `refreshControl`, it asks for new content when the list is pulled down. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl {...props} />;
