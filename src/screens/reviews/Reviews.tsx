/*
 * Puts the reviews screen together from the state and handlers of useReviews, which the parts
 * below receive as props. The statistics come first, then the bar for sorting and filtering, then
 * either the list or a failure with a retry. Nothing is stored here, so each change goes through a
 * handler and returns as new state.
 */
import { keys, TLi18n } from '@src/i18n';
import { fontSize } from '@src/theme';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { TitleText } from '@src/widgets/frame/TitleText';
import { useScreenTitle } from '@src/widgets/frame/use-screen-title';
import { ReviewsRefineActionBar } from '@src/widgets/reviews/ReviewsRefineActionBar';
import { StyleSheet, View } from 'react-native';
import { ReviewStatistics } from './ReviewStatistics';
import { ReviewsList } from './ReviewsList';
import { sortingOptions } from './sorting-options';
import { useReviews } from './use-reviews';

/** What other shoppers say about a product. */
export function Reviews({ productId }: { productId: string }) {
  const [{ sort, filter, reviewDetails, isLoading, hasFailed }, handlers] = useReviews({ productId });
  // total gets no default, since undefined is what tells "not loaded yet" from a product with 0
  // reviews.
  const { reviews = [], total, limit = 0, statistics } = reviewDetails ?? {};

  // The title waits for the total, so it does not announce a count of 0 during loading.
  useScreenTitle(
    total === undefined ? undefined : TLi18n.string(keys.screenTitles.reviews, { count: total }),
  );

  // The statistics stay while loading and when a later request fails, and are hidden only if a
  // failure leaves nothing to show. The bar needs a review or a filter, so a product without
  // reviews gets none.
  return (
    <View style={styles.content}>
      <TitleText style={styles.title}>{TLi18n.string(keys.reviews.title)}</TitleText>
      {(reviewDetails || !hasFailed) && <ReviewStatistics {...statistics} />}
      {/* A filter that leaves no review can still be changed. */}
      {(reviews.length > 0 || filter) && (
        <ReviewsRefineActionBar
          sortItems={sortingOptions}
          selectedItem={sort}
          onSelect={handlers.handleSort}
          filterItems={filter}
          onFilter={handlers.handleAddFilter}
          onClearFilterPress={handlers.handleClearFilter}
          onRemoveFilterPress={handlers.handleRemoveFilter}
        />
      )}
      {hasFailed ? (
        <ScreenFailure retry={handlers.retry} />
      ) : (
        <ReviewsList
          reviews={reviews}
          total={total}
          limit={limit}
          isLoading={isLoading}
          onMorePress={handlers.handleLoadMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 20 },
  title: { fontSize: fontSize.xxlarge, lineHeight: 34, textAlign: 'left', textTransform: 'uppercase' },
});
