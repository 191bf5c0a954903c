/*
 * Lays a list of posts over an enlarged, slightly dimmed picture that stays still while the list
 * scrolls. The list props are passed on as they come, but the footer is set after them and so
 * takes the place of any other.
 */
import {
  type PostListProps,
  ViewableItemsChangedFlatList,
} from '@framework/engagement/renderer/ViewableItemsChangedFlatList';
import { useAppWindow } from '@platform/app-window';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

interface CardImageListProps extends PostListProps {
  image: ImageSourcePropType;
}

/** A story over the picture of the card that it was opened from. */
export function CardImageList({ image, ...list }: CardImageListProps) {
  // In a window of 390 by 844 the picture measures 435 by 904, before its scale is applied. The
  // ground cuts off what sticks out.
  const { width, height } = useAppWindow();
  return (
    <View style={styles.ground}>
      <Image source={image} style={[styles.image, { width: width + 45, height: height + 60 }]} />
      <ViewableItemsChangedFlatList {...list} ListFooterComponent={<View style={styles.end} />} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  image: { position: 'absolute', top: 20, opacity: 0.8, transform: [{ scale: 1.06 }] },
  end: { height: 40, marginBottom: -35, backgroundColor: '#fff' },
});
