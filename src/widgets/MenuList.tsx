/*
 * Draws entries as pressable rows and reports a press with the entry itself. A row's inside is
 * built in layers: renderItem replaces all of it; otherwise drawItem puts an accessory after a
 * label, which comes from renderLabel or, without that, from drawLabel. The label style is merged
 * once per render and handed to whichever of them draws, so custom rows can match the standard
 * ones.
 */
import { chosenState } from '@framework/components/chosen-state';
import { TouchBoundary } from '@platform/crash-reporter';
import { assetsImages, palette, textStyles } from '@src/theme';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from './buttons/Touchable';

export interface MenuItem {
  label: string;
  icon?: ImageSourcePropType;
}

/**
 * Generic so that callers with richer entries get their own type back in the callbacks, not the
 * bare label and icon.
 */
interface MenuListProps<Item extends MenuItem> {
  items: readonly Item[];
  onPress: (item: Item) => void;
  /** For entries that are choices rather than ways to go. */
  isChosen?: (item: Item) => boolean;
  /** Draws a whole row, the accessory included. */
  renderItem?: (item: Item, labelStyle: TextStyle, accessoryStyle: ImageStyle) => ReactNode;
  /** Draws a row's icon and label. */
  renderLabel?: (item: Item, labelStyle: TextStyle) => ReactNode;
  /** At the end of each row in place of the chevron. */
  customAccessory?: ImageSourcePropType;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

/** A menu: one row under the other, each with a way to go. */
export function MenuList<Item extends MenuItem>({
  items,
  onPress,
  isChosen,
  renderItem,
  renderLabel,
  customAccessory = assetsImages.chevronRight,
  labelStyle,
  containerStyle,
  itemContainerStyle,
}: MenuListProps<Item>) {
  // Flattened because the renderers are promised one plain object, while callers may pass arrays
  // or nothing; the caller's values win over the defaults.
  const textStyle: TextStyle = { ...styles.label, ...StyleSheet.flatten(labelStyle) };
  const drawLabel = (item: Item) => (
    <>
      {item.icon && <Image source={item.icon} style={styles.itemIcon} />}
      <Text style={textStyle}>{item.label}</Text>
    </>
  );
  // customAccessory counts here only: a renderItem gets the accessory's style but not its picture.
  const drawItem = (item: Item) => (
    <>
      <View style={styles.labelContainer}>{(renderLabel ?? drawLabel)(item, textStyle)}</View>
      <Image source={customAccessory} resizeMode="contain" style={styles.accessory} />
    </>
  );
  // Without isChosen the spread in each row adds no props, so rows that merely lead somewhere
  // carry no chosen state.
  return (
    <View style={[styles.container, containerStyle]}>
      {items.map((item, index) => (
        <TouchBoundary
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries may read the same
          key={`${index} ${item.label}`}
          label={item.label}
          style={[styles.itemContainer, index === 0 && styles.firstItemContainer, itemContainerStyle]}
        >
          <Touchable
            {...(isChosen && chosenState(isChosen(item)))}
            style={styles.button}
            onPress={() => onPress(item)}
          >
            {renderItem ? renderItem(item, textStyle, styles.accessory) : drawItem(item)}
          </Touchable>
        </TouchBoundary>
      ))}
    </View>
  );
}

const separator = palette.separatorPrimary;

/**
 * Each row draws the line below it and the first also the one above, so three rows have four lines
 * and none is doubled.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  itemContainer: { paddingHorizontal: 20, borderBottomWidth: 1, borderBottomColor: separator },
  firstItemContainer: { borderTopWidth: 1, borderTopColor: separator },
  button: { flexGrow: 1, minHeight: 60, flexDirection: 'row', alignItems: 'center' },
  labelContainer: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  label: { ...textStyles.common, flexShrink: 1, fontSize: 15, fontWeight: '400', lineHeight: 22 },
  itemIcon: { marginRight: 16 },
  accessory: { width: 16, height: 16 },
});
