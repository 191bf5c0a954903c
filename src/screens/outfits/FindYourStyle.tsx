/*
 * Lets the shopper pair a product from a row of tops with one from a row of bottoms. Each row's
 * state comes from its own useOutfitRow call and is shared by a header, a carousel and
 * useViewOutfit, whose callback the button below runs. The space between holds a failure, both
 * carousels, nothing or a notice, tested in that order.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from './Header';
import { NoOutfit } from './NoOutfit';
import { OutfitCarousel } from './OutfitCarousel';
import { bottoms, tops } from './outfit-rows';
import { RowHeader } from './RowHeader';
import { useOutfitRow } from './use-outfit-row';
import { useViewOutfit } from './use-view-outfit';

/** Pairs a top with a bottom. */
export function FindYourStyle() {
  const top = useOutfitRow(tops);
  const bottom = useOutfitRow(bottoms);
  const rows = [top, bottom];
  const viewOutfit = useViewOutfit(top, bottom);
  useKnownWishlist();

  // One loading row is enough to show the loading view and to hold back the notice that nothing
  // was found.
  const isLoading = rows.some((row) => row.isLoading);
  const failed = rows.filter((row) => row.hasFailed);
  // Only the rows that failed are asked again, so a row that has loaded is left as it is.
  const retry = () => {
    for (const row of failed) row.retry();
  };
  const drawRows = () => {
    if (failed.length > 0) return <ScreenFailure retry={retry} />;
    // Both rows need products: with 12 tops and no bottoms neither carousel is drawn, as no pair
    // could be made.
    if (rows.every(({ products }) => products.length > 0)) {
      return rows.map((row) => <OutfitCarousel key={row.title} row={row} />);
    }
    return isLoading ? null : <NoOutfit onFilterPress={top.openFilters} />;
  };
  // In OutfitCarousel the tile that loads more is in the middle when nothing is chosen, so the
  // button waits for a product in both rows.
  const isReady = top.chosen !== undefined && bottom.chosen !== undefined;
  return (
    <>
      <Header />
      <View style={styles.content}>
        {rows.map((row) => (
          <RowHeader key={row.title} row={row} />
        ))}
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.rows}>
          {drawRows()}
        </ScrollView>
        <CTAButton
          text={TLi18n.string(keys.mixNMatch.viewOutfit)}
          disabled={!isReady}
          style={[styles.button, !isReady && styles.inactive]}
          styleText={!isReady && styles.inactiveText}
          handleOnPress={viewOutfit}
        />
        <SuspenseView loading={isLoading} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  rows: { flexGrow: 1, justifyContent: 'space-evenly' },
  button: { marginVertical: 15, marginHorizontal: 20 },
  inactive: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
  inactiveText: { color: palette.textInactive },
});
