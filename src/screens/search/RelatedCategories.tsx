/*
 * Lists suggested categories under a heading, each with its title and, where it is known, a second
 * line naming the category around it. A press first calls onPress, with which SearchScreen closes
 * the search, and then opens the url of the item.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { useOpen } from '@src/widgets/frame/use-open';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { HeadingText } from './HeadingText';
import type { RelatedCategoryItem } from './suggestions';

interface RelatedCategoriesProps {
  /**
   * An empty list would still get its heading, so SearchScreen leaves the whole part out when
   * there is nothing to list.
   */
  menuItems: readonly RelatedCategoryItem[];
  onPress: () => void;
}

/** Categories that fit what the shopper types. */
export function RelatedCategories({ menuItems, onPress }: RelatedCategoriesProps) {
  const open = useOpen();
  return (
    <>
      <HeadingText>{TLi18n.string(keys.search.categories)}</HeadingText>
      <MenuList
        items={menuItems}
        labelStyle={styles.label}
        renderLabel={(item, labelStyle) => <RelatedCategoriesLabel item={item} labelStyle={labelStyle} />}
        onPress={({ url }) => {
          onPress();
          void open(url);
        }}
      />
    </>
  );
}

interface RelatedCategoriesLabelProps {
  item: RelatedCategoryItem;
  labelStyle: TextStyle;
}

/**
 * Both lines take the style that the list hands in. The subtitle then overrides only font and
 * size, so whatever else the list sets holds for both.
 */
const RelatedCategoriesLabel = ({ item, labelStyle }: RelatedCategoriesLabelProps) => (
  <View>
    <Text style={labelStyle}>{item.label}</Text>
    {item.subtitle && <Text style={[labelStyle, styles.subtitle]}>{item.subtitle}</Text>}
  </View>
);

const styles = StyleSheet.create({
  label: { fontFamily: fonts.ghotamMedium, fontSize: 16 },
  subtitle: { fontFamily: fonts.ghotamLight, fontSize: 14 },
});
