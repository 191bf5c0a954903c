import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { ShopByCollectionStyles as styles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { useOpen } from '@src/widgets/frame/use-open';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useCategories } from './use-categories';
import { useOpenCategory } from './use-open-category';

interface ShopByCollectionProps {
  /** Its categories are shown. */
  category: string;
  /** They are headed as the shop's categories, not as its collections. */
  isShopCategories?: boolean;
}

/** Pictures that lead to the products of each category. */
export function ShopByCollection({ category, isShopCategories = false }: ShopByCollectionProps) {
  const open = useOpen();
  const openCategory = useOpenCategory({ fromCarousel: true });
  const categories = useCategories(category);
  const title = isShopCategories ? keys.wishlist.shopCategories : keys.myOrders.shopByCollection;
  return (
    <View style={styles.container}>
      <CarouselHeader
        text={TLi18n.string(title)}
        onViewAllPress={() => open(shopPaths.root)}
        arrow="arrow"
        style={ownStyles.header}
      />
      <MultiCarousel
        hidePageIndicator
        data={categories}
        style={ownStyles.carousel}
        renderItem={({ item }) => (
          <Touchable style={styles.itemContainer} onPress={() => openCategory(item)}>
            <Image source={item.image} resizeMode="stretch" style={styles.itemImage} />
            <Text style={styles.itemText}>{item.title}</Text>
          </Touchable>
        )}
      />
    </View>
  );
}

const ownStyles = StyleSheet.create({
  header: { marginTop: 0, marginBottom: 20 },
  // To the edge of the screen, where the next category shows.
  carousel: { marginRight: -20 },
});
