/*
 * Holds style sheets built from the palette and the font table. The text base stands first because
 * the carousel title, collection item and hashtag styles spread it into their own entries when the
 * module loads; a change to it reaches all three. The price and view-all styles write out their
 * values instead, so they don't follow it.
 */
import { StyleSheet } from 'react-native';
import { fonts } from './fonts';
import palette from './palette';

/** What most texts of the app start from. */
export const textStyles = StyleSheet.create({
  common: { color: palette.textPrimary, fontFamily: fonts.gotham, letterSpacing: 0.5 },
});

export const priceStyles = StyleSheet.create({
  price: {
    fontFamily: fonts.bebasNeue,
    fontSize: 20,
    lineHeight: 23,
    letterSpacing: 0.5,
    color: palette.textPrimary,
  },
  originalPrice: {
    fontFamily: fonts.bebasNeue,
    fontWeight: 'normal',
    fontSize: 15,
    lineHeight: 18,
    letterSpacing: 0.5,
    color: palette.textSecondary,
    textDecorationLine: 'line-through',
  },
});

/**
 * In the title the spread comes first, so the fontFamily below it replaces the shared one while
 * colour and letter spacing stay.
 */
export const CarouselHeaderStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 48,
    marginBottom: 33,
  },
  carouselHeaderTitle: {
    ...textStyles.common,
    fontFamily: fonts.bebasNeue,
    fontSize: 28,
    fontWeight: '400',
    lineHeight: 34,
    textTransform: 'uppercase',
  },
  viewAllContainer: { flexDirection: 'row', alignItems: 'center' },
  viewAllText: {
    fontFamily: fonts.gotham,
    fontWeight: '400',
    fontSize: 13,
    letterSpacing: 0.5,
    color: palette.textPrimary,
    textDecorationLine: 'underline',
    marginRight: 8,
  },
});

export const ShopByCollectionStyles = StyleSheet.create({
  container: { marginTop: 34, marginHorizontal: 20 },
  itemContainer: { flexGrow: 1 },
  itemImage: { width: 162, height: 190 },
  itemText: {
    ...textStyles.common,
    marginTop: 10,
    fontSize: 15,
    fontWeight: '400',
    lineHeight: 21,
    color: palette.textLinkPrimary,
  },
});

/**
 * Container and picture are both 275 wide; with the margin of 16, items side by side start 291
 * apart.
 */
export const StyledByYouStyles = StyleSheet.create({
  container: { marginVertical: 34, marginLeft: 20 },
  itemContainer: { width: 275, height: 275, marginRight: 16 },
  itemImage: { width: 275, height: 275 },
  hashTag: {
    ...textStyles.common,
    marginTop: 10,
    fontSize: 12,
    fontWeight: '400',
    lineHeight: 17,
    color: palette.textLinkPrimary,
  },
  button: { width: 160, minHeight: 42, borderRadius: 80, marginTop: 20 },
});
