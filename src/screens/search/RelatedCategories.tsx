import { useNavigator } from '@framework/app-shell/router';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { HeadingText } from './HeadingText';
import type { RelatedCategoryItem } from './suggestions';

interface RelatedCategoriesProps {
  menuItems: readonly RelatedCategoryItem[];
  onPress: () => void;
}

/** Categories that fit what the shopper types. */
export function RelatedCategories({ menuItems, onPress }: RelatedCategoriesProps) {
  const navigator = useNavigator();
  return (
    <>
      <HeadingText>{TLi18n.string(keys.search.categories)}</HeadingText>
      <MenuList
        items={menuItems}
        labelStyle={styles.label}
        renderLabel={(item, labelStyle) => <RelatedCategoriesLabel item={item} labelStyle={labelStyle} />}
        onPress={({ url }) => {
          onPress();
          navigator.open(`/${url}`);
        }}
      />
    </>
  );
}

interface RelatedCategoriesLabelProps {
  item: RelatedCategoryItem;
  labelStyle: TextStyle;
}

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
