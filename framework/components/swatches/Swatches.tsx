/*
 * Shows a row of swatches, keeps which one is chosen, and can fold a long row behind a toggle. A
 * press runs through `select`, which stores the choice and then tells the listeners; the stored
 * index marks the swatch and the stored name feeds the label. The owner can move the choice
 * afterwards through a new `defaultValue` or new items, which are compared with the last known
 * ones during rendering.
 */
import { elementRef } from '@framework/components/element-ref';
import { forgiving } from '@framework/components/forgiving';
import { type ReactNode, useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Swatch, SwatchesStyles, type SwatchItem, type SwatchLook, type SwatchProps } from './Swatch';

interface SwatchesProps extends SwatchLook {
  items?: readonly SwatchItem[];
  /** Value of the item that is chosen at first, and again when it or the items change. */
  defaultValue?: string;
  onChangeSwatch?: (value: string) => void;
  onColorPress?: (swatch: SwatchProps) => void;
  /** Disables them all. */
  disabled?: boolean;
  renderSwatch?: (swatch: SwatchProps) => ReactNode;
  style?: StyleProp<ViewStyle>;

  /** Shows a row with the name of the choice above. */
  label?: boolean;
  title?: string;
  /**
   * Gets two empty strings as long as nothing is chosen.
   */
  renderLabel?: (value: string, name: string) => ReactNode;
  labelContainerStyle?: StyleProp<ViewStyle>;
  labelTitleStyle?: StyleProp<TextStyle>;
  labelValueStyle?: StyleProp<TextStyle>;

  /** Of a longer list only this many show, until a toggle is pressed. */
  maxSwatches?: number;
  /** The toggle stands below the row instead of at its end. */
  separateMoreButton?: boolean;
  /** Takes the toggle's press; the row then stays as it is. */
  onClickPlus?: () => void;
  /**
   * Draws only the inside of the toggle; the button around it stays.
   */
  renderMoreLess?: (isShowingMore: boolean) => ReactNode;
  moreLessStyle?: StyleProp<ViewStyle>;
  showingMoreStyle?: StyleProp<ViewStyle>;
  /**
   * Also applies to a row that can't be folded, since that counts as not showing more.
   */
  showingLessStyle?: StyleProp<ViewStyle>;
}

/**
 * One shared array, because a default of `[]` would be a new one on each run. The comparison of
 * `items` by identity would then see a change each time, and the component would set state while
 * rendering without end.
 */
const noItems: readonly SwatchItem[] = [];
/**
 * An index of -1 equals that of no swatch, so none is marked.
 */
const nothing = { index: -1, value: '', name: '' };

/**
 * Gives undefined when there is no match or nothing is wanted, so that each caller picks its own
 * fallback: `nothing` at the start, the present choice later. Of items with equal values the first
 * is taken.
 */
function findChoice(items: readonly SwatchItem[], wanted?: string): typeof nothing | undefined {
  const index = wanted ? items.findIndex(({ value }) => value === wanted) : -1;
  const { value = '', name = '' } = items[index] ?? {};
  return index < 0 ? undefined : { index, value, name };
}

/** A fault of one listener doesn't keep the next from hearing. */
function tell(listener: () => void) {
  // Catches what is thrown during the call itself, not the later rejection of a promise.
  try {
    listener();
  } catch (error) {
    console.error(error);
  }
}

/** Choices side by side, of which one can be chosen. */
export const Swatches = forgiving(function Swatches({
  items = noItems,
  defaultValue,
  onChangeSwatch,
  onColorPress,
  disabled = false,
  renderSwatch,
  style,
  label = false,
  title = 'Selected',
  renderLabel,
  labelContainerStyle,
  labelTitleStyle,
  labelValueStyle,
  maxSwatches = 0,
  separateMoreButton = false,
  onClickPlus,
  renderMoreLess,
  moreLessStyle,
  showingMoreStyle,
  showingLessStyle,
  ...look
}: SwatchesProps) {
  const [selected, setSelected] = useState(() => findChoice(items, defaultValue) ?? nothing);
  const [known, setKnown] = useState({ items, defaultValue });
  // Setting state while rendering makes React start over before it draws the swatches, so no
  // outdated choice appears, as it would with an effect. `setKnown` has to go along, or the
  // condition would hold again on the next run.
  if (items !== known.items || defaultValue !== known.defaultValue) {
    setKnown({ items, defaultValue });
    setSelected(findChoice(items, defaultValue) ?? selected);
  }
  // The default of 0 means no limit. With four items, 3 allows folding and 4 doesn't.
  const [canFold] = useState(maxSwatches > 0 && maxSwatches < items.length);
  const [isShowingMore, setShowingMore] = useState(false);

  const hasColor = items.some(({ color }) => color);
  const hasImage = items.some(({ image }) => image);
  // Depends on the flag rather than on the items, so the message doesn't come back with each
  // render.
  useEffect(() => {
    if (hasColor) console.error('Swatch "color" is deprecated. Please use "swatch" instead.');
  }, [hasColor]);
  useEffect(() => {
    if (hasImage) console.error('Swatch "image" is deprecated. Please use "swatch" instead.');
  }, [hasImage]);

  // Stores the choice first, so it stands even if a listener fails. Pressing the chosen swatch
  // again keeps it chosen and tells the listeners once more.
  const select = (swatch: SwatchProps) => {
    const { index = -1, value = '', name = '' } = swatch;
    setSelected({ index, value, name });
    tell(() => onColorPress?.(swatch));
    tell(() => onChangeSwatch?.(value));
  };

  // This is false when nothing can be folded, and React draws nothing for false in either place
  // below.
  const toggle = canFold && (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Toggle More/Less Swatches"
      aria-expanded={isShowingMore}
      activeOpacity={0.8}
      style={moreLessStyle}
      onPress={onClickPlus ?? (() => setShowingMore(!isShowingMore))}
    >
      {renderMoreLess ? (
        renderMoreLess(isShowingMore)
      ) : (
        <Text style={[styles.sign, SwatchesStyles.textItem, look.textStyle]}>
          {isShowingMore ? '-' : '+'}
        </Text>
      )}
    </TouchableOpacity>
  );
  const defaultLabel = () => (
    <View style={[SwatchesStyles.labelContainer, labelContainerStyle]}>
      <Text style={[SwatchesStyles.labelTitle, labelTitleStyle]}>{title}: </Text>
      <Text style={labelValueStyle}>{selected.name}</Text>
    </View>
  );
  // In the props of a swatch the shared look comes first and the item last, so what an item sets
  // itself wins. Folding cuts only the end of the list, so each index still fits the stored
  // choice.
  return (
    <View>
      {label && (renderLabel ? renderLabel(selected.value, selected.name) : defaultLabel())}
      <View
        ref={elementRef(({ classList }) => {
          classList.add('swatch-scroll');
          // The second argument sets the class instead of flipping it, so a repeated run changes
          // nothing and one of the two classes is present.
          classList.toggle('showing-more', isShowingMore);
          classList.toggle('showing-less', !isShowingMore);
        })}
        style={[SwatchesStyles.container, isShowingMore ? showingMoreStyle : showingLessStyle, style]}
      >
        {(canFold && !isShowingMore ? items.slice(0, maxSwatches) : items).map((item, index) => (
          <Swatch
            key={String(index)}
            {...look}
            disabled={disabled || item.available === false}
            index={index}
            selected={index === selected.index}
            render={renderSwatch}
            onSelect={select}
            {...item}
          />
        ))}
        {!separateMoreButton && toggle}
      </View>
      {separateMoreButton && toggle}
    </View>
  );
});

const styles = StyleSheet.create({ sign: { paddingVertical: 5, paddingHorizontal: 10 } });
