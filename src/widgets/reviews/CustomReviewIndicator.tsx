import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';
import { ReviewIndicator } from './ReviewIndicator';

interface CustomReviewIndicatorProps {
  rating?: number;
  ratingCount?: number;
}

/** How a product is rated, and by how many. What nobody has rated has no stars. */
export function CustomReviewIndicator({ rating = 0, ratingCount = 0 }: CustomReviewIndicatorProps) {
  const count = `(${ratingCount})`;
  return (
    <View style={styles.row}>
      {rating !== 0 && <ReviewIndicator value={rating} itemSize={13} gap={3} />}
      <BrandText style={styles.count}>{count}</BrandText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { fontSize: 14 },
});
