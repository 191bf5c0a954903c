/*
 * Draws a row of titles that wraps onto further lines when it is too narrow. Each item holds its
 * title and the separator after it, so the two wrap together. Whether a title is a link depends on
 * onPress alone.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacityLink } from './buttons/link-touchables';
import { forgiving } from './forgiving';

interface Breadcrumb {
  title: string;
  /**
   * It is handed to the link only together with onPress. An address alone leaves the title plain
   * text.
   */
  href?: string;
  /** Without it the item is plain text. */
  onPress?: () => void;
}

interface BreadcrumbsProps {
  items?: readonly Breadcrumb[];
  /**
   * An empty text counts as none and gives '>'.
   */
  separator?: string;
  /**
   * The last item gets a separator too: three items then show three instead of two.
   */
  showTrailingSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  breadcrumbContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleClickableStyle?: StyleProp<TextStyle>;
  titleDisabledStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
}

/** The way to where the shopper is. */
export const Breadcrumbs = forgiving(
  ({
    items = [],
    separator,
    showTrailingSeparator = false,
    style,
    breadcrumbContainerStyle,
    titleStyle,
    titleClickableStyle,
    titleDisabledStyle,
    separatorStyle,
  }: BreadcrumbsProps) => (
    <View style={[styles.row, style]}>
      {items.map(({ title, href, onPress }, index) => (
        <View key={String(index)} style={[styles.item, breadcrumbContainerStyle]}>
          {onPress ? (
            <TouchableOpacityLink href={href} style={styles.title} onPress={onPress}>
              <Text style={[titleStyle, titleClickableStyle]}>{title}</Text>
            </TouchableOpacityLink>
          ) : (
            <Text style={[styles.title, titleStyle, titleDisabledStyle]}>{title}</Text>
          )}
          {(showTrailingSeparator || index < items.length - 1) && (
            <Text style={[styles.separator, separatorStyle]}>{separator || '>'}</Text>
          )}
        </View>
      ))}
    </View>
  ),
);

/**
 * A long title shrinks within its item, which is never wider than the row, and so breaks into
 * lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { flexDirection: 'row', maxWidth: '100%', paddingVertical: 3, paddingRight: 10 },
  title: { flexShrink: 1 },
  separator: { paddingLeft: 10 },
});
