/*
 * Fills the space below the search bar once a search has come to nothing. From top to bottom it
 * offers another word, recommended products, the categories of the shop and a way to get help.
 * Pressing the other word hands it to onSearch and leaves the search open, while the ways further
 * down close the search through onClose.
 */
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { CategoryList } from '@src/widgets/categories/CategoryList';
import { useCategory } from '@src/widgets/categories/use-category';
import { useOpenCategory } from '@src/widgets/categories/use-open-category';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { TitleText } from '@src/widgets/frame/TitleText';
import { useOpen } from '@src/widgets/frame/use-open';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Divider } from './Divider';
import type { SearchSuggestionItem } from './suggestions';
import { useRecommendedFor } from './use-recommended-for';

interface NoResultsProps {
  /** What was searched for. */
  query: string;
  /**
   * When it is absent, the line that offers it is left out.
   */
  didYouMean?: string;
  /** The first thing that the shop has suggested instead. */
  suggestion?: SearchSuggestionItem;
  onSearch: (term: string) => void;
  onClose: () => void;
}

/** Says that nothing was found, and where else to look. */
export function NoResults({ query, didYouMean, suggestion, onSearch, onClose }: NoResultsProps) {
  const open = useOpen();
  const openCategory = useOpenCategory();
  // Spread into the CategoryList below, so the fields that the hook gives have to fit the props of
  // that list.
  const clothing = useCategory('clothing');
  // React needs the same hooks on each render, so this one is also called when there is no
  // suggestion, and then gets undefined.
  const recommendedProducts = useRecommendedFor(suggestion);
  // One ScrollView carries the whole page, so the category list inside it has its own scrolling
  // switched off. Because taps count as handled, a press reaches its button at once while the
  // keyboard is up, instead of only putting the keyboard away.
  return (
    <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
      <View style={styles.message}>
        <TitleText>{TLi18n.string(keys.search.result)}</TitleText>
        <Text style={styles.text}>{`${TLi18n.string(keys.search.noResultFor)}"${query}".`}</Text>
        {didYouMean && (
          <Text style={styles.text}>
            {TLi18n.string(keys.search.didMean)}
            <Text role="button" style={styles.term} onPress={() => onSearch(didYouMean)}>
              {`${didYouMean}?`}
            </Text>
          </Text>
        )}
      </View>
      <Divider />
      <ConnectedRecommendedForCarousel
        recommendedProducts={recommendedProducts}
        handleProductPress={onClose}
        handleViewAllPress={onClose}
        style={styles.recommended}
      />
      <CarouselHeader text={TLi18n.string(keys.shop.header)} style={styles.categoriesTitle} />
      <CategoryList
        {...clothing}
        scrollEnabled={false}
        onNavigate={(category) => {
          // The search is told to close before the category is opened. The opening is not awaited.
          onClose();
          void openCategory(category);
        }}
      />
      <View style={styles.help}>
        <TitleText style={styles.helpTitle}>{TLi18n.string(keys.account.needHelp)}</TitleText>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={TLi18n.string(keys.account.ctaContactUs)}
          handleOnPress={() => {
            onClose();
            void open(accountPaths.help);
          }}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  message: { gap: 12, paddingTop: 32, paddingBottom: 22, paddingHorizontal: 20 },
  text: { ...textStyles.common, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  term: { textDecorationLine: 'underline' },
  recommended: { marginTop: 28 },
  categoriesTitle: { marginTop: 28, marginBottom: 20, marginHorizontal: 20 },
  help: { gap: 20, margin: 20, padding: 24, backgroundColor: palette.offWhite },
  helpTitle: { textTransform: 'uppercase' },
});
