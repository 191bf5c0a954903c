import { keys, TLi18n } from '@src/i18n';
import { useSearch } from '@src/screens/search/use-search';
import { fonts, navIcons, palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image, StyleSheet, Text, View } from 'react-native';

/** The way into the search, in the shape of its field. */
export function SearchHeader() {
  const openSearch = useSearch();
  return (
    <View style={styles.container}>
      <Touchable style={styles.row} onPress={openSearch}>
        <Image source={navIcons.search} style={styles.icon} />
        <Text style={styles.text}>{TLi18n.string(keys.search.imLookingFor)}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingVertical: 22, paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.textPrimary,
  },
  icon: { width: 20, height: 20, marginRight: 9 },
  text: {
    ...textStyles.common,
    color: palette.textSecondary,
    fontFamily: fonts.ghotamLight,
    fontSize: 17,
    lineHeight: 20,
  },
});
