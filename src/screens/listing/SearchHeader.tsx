import { keys, TLi18n } from '@src/i18n';
import { useSearch } from '@src/screens/search/use-search';
import { navIcons } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image } from 'react-native';

/** The way from a listing into the search. */
export const SearchHeader = () => (
  <Touchable reach={10} aria-label={TLi18n.string(keys.accessibility.searchBtn)} onPress={useSearch()}>
    <Image source={navIcons.search} style={{ width: 20, height: 20 }} />
  </Touchable>
);
