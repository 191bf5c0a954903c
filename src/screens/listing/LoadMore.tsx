import type { CommerceProductIndex } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { SpinnerType } from '@src/widgets/Loader';
import { loadMoreCount } from '@src/widgets/products/load-more-count';
import { StyleSheet, Text, View } from 'react-native';

interface LoadMoreProps {
  listing: CommerceProductIndex;
  isLoading: boolean;
  onPress: () => void;
}

/** Below the products: how many there are, and the way to more. */
export function LoadMore({ listing, isLoading, onPress }: LoadMoreProps) {
  const { products, start = 0, total = 0, limit, hasNextPage } = listing;
  const next = loadMoreCount(total, start + products.length, limit);
  return (
    <View style={styles.footer}>
      {hasNextPage && next > 0 && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={TLi18n.string(keys.pagination.loadMore, { count: next })}
          typeSpinner={SpinnerType.black}
          forceLoading={isLoading}
          handleOnPress={onPress}
          style={styles.button}
        />
      )}
      {total > 0 && (
        <Text role="status" style={styles.count}>
          {TLi18n.string(keys.pagination.showing, { count: products.length, total })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingBottom: 38 },
  button: { marginTop: 10, marginBottom: 15, marginHorizontal: 20, borderColor: palette.textSecondary },
  count: {
    ...textStyles.common,
    color: palette.textSecondary,
    fontSize: 15,
    fontWeight: '400',
    textAlign: 'center',
  },
});
