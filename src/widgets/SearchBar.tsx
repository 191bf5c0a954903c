import { SearchBar as KitSearchBar, type SearchBarProps } from '@framework/commerce-widgets/search/SearchBar';
import { assetsImages } from '@src/theme';

/** The kit's search bar with the app's picture on its clear button. */
export const SearchBar = (props: SearchBarProps) => (
  <KitSearchBar clearIcon={assetsImages.clear} {...props} />
);
