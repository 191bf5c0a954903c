import type { CommerceCategory } from '@framework/commerce/records';
import { CategoryLine } from '@framework/commerce-widgets/category/CategoryLine';
import { palette, textStyles } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet } from 'react-native';
import type { PressedCategory } from './use-open-category';

interface CategoryRowProps {
  category: CommerceCategory;
  onPress: (category: PressedCategory) => void;
}

export const CategoryArrow = () => <Icon icon="arrowRight" size={16} />;

/** A category in one of the app's lists. */
export const CategoryRow = ({ category: { id, title, categories }, onPress }: CategoryRowProps) => (
  <CategoryLine
    id={id}
    title={title}
    categories={categories}
    onPress={onPress}
    renderAccessory={CategoryArrow}
    underlayColor={palette.systemBackgroundHover}
    style={[CategoryRowStyles.row, styles.centred]}
    titleStyle={styles.title}
  />
);

/** Also those of the rows that hold the place while the categories load. */
export const CategoryRowStyles = StyleSheet.create({
  row: {
    // The rule below a row is the one above the next: they stand 81 apart.
    minHeight: 81 + StyleSheet.hairlineWidth,
    marginBottom: -StyleSheet.hairlineWidth,
    paddingTop: 0,
    paddingBottom: 0,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.separatorPrimary,
    borderBottomColor: palette.separatorPrimary,
  },
});

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  title: { ...textStyles.common, paddingLeft: 0, fontSize: 17, fontWeight: '400', lineHeight: 17 },
});
