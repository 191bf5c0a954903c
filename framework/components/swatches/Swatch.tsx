/*
 * Draws one option as a colour, a picture or a word and reports a press on it. `draw` picks the
 * kind from the props, and the function for that kind returns the styles of the frame and the
 * content to go inside. `Swatch` puts both into a button, whose press hands the full props to
 * `onSelect`. In each kind the caller's styles for the chosen and then the disabled state come
 * after the general ones, so they win.
 */
import { chosenState } from '@framework/components/chosen-state';
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

/** One choice of several. Whatever else it carries is handed on with it. */
export interface SwatchItem {
  /**
   * Tells the items apart in `Swatches`, and stands in as text and label when there is no `name`.
   */
  value?: string;
  name?: string;
  /** A colour, or a picture. */
  swatch?: string | ImageSourcePropType;
  /** @deprecated Use `swatch`. */
  color?: string;
  /** @deprecated Use `swatch`. */
  image?: ImageSourcePropType;
  /**
   * Not read by `Swatch` itself. `Swatches` turns false into `disabled`, unless the item sets
   * `disabled` on its own.
   */
  available?: boolean;
  disabled?: boolean;
}

/** Styles of one kind of swatch: of its frame and of what is in it, always, when chosen and when disabled. */
type KindStyles<Kind extends string, Content> = {
  /**
   * For the kind 'color' these are `colorContainerStyle`, `selectedColorContainerStyle` and
   * `disabledColorContainerStyle`. The drawing functions spell the names out, so a new kind needs
   * its own function as well.
   */
  [Name in
    | `${Kind}ContainerStyle`
    | `selected${Capitalize<Kind>}ContainerStyle`
    | `disabled${Capitalize<Kind>}ContainerStyle`]?: StyleProp<ViewStyle>;
} & {
  [Name in
    | `${Kind}Style`
    | `selected${Capitalize<Kind>}Style`
    | `disabled${Capitalize<Kind>}Style`]?: StyleProp<Content>;
};

export type SwatchLook = KindStyles<'color', ViewStyle> &
  KindStyles<'image', ImageStyle> &
  KindStyles<'text', TextStyle>;

export interface SwatchProps extends SwatchItem, SwatchLook {
  index?: number;
  selected?: boolean;
  onSelect?: (swatch: SwatchProps) => void;
  /**
   * Replaces the button too, so whatever it returns has to call `onSelect` with the swatch to make
   * a choice.
   */
  render?: (swatch: SwatchProps) => ReactNode;
}

/**
 * The fill comes last in the styles, so no style of the caller can replace the colour. When
 * chosen, the frame stays 25 wide, and its border of 2 and padding of 1 on each side shrink the
 * disc to 19.
 */
function drawColor(color: string, props: SwatchProps) {
  const { selected, disabled } = props;
  return {
    frame: [
      SwatchesStyles.colorContainerItem,
      props.colorContainerStyle,
      selected && [SwatchesStyles.selectedColorContainerItem, props.selectedColorContainerStyle],
      disabled && props.disabledColorContainerStyle,
    ],
    content: (
      <View
        style={[
          SwatchesStyles.colorItem,
          props.colorStyle,
          selected && props.selectedColorStyle,
          disabled && props.disabledColorStyle,
          { backgroundColor: color },
        ]}
      />
    ),
  };
}

/**
 * The frame has no fixed size, so the chosen picture shrinks from 25 to 19 to make room for 3 of
 * border and padding on each side: 19 + 6 = 25, and the neighbours don't shift. That smaller size
 * stands before `imageStyle`, so a size given there holds in both states.
 */
function drawImage(image: ImageSourcePropType, props: SwatchProps) {
  const { selected, disabled } = props;
  return {
    frame: [
      SwatchesStyles.imageContainerItem,
      props.imageContainerStyle,
      selected && [SwatchesStyles.selectedImageContainerItem, props.selectedImageContainerStyle],
      disabled && props.disabledImageContainerStyle,
    ],
    content: (
      <Image
        source={image}
        style={[
          SwatchesStyles.imageItem,
          selected && SwatchesStyles.selectedImageItem,
          props.imageStyle,
          selected && props.selectedImageStyle,
          disabled && props.disabledImageStyle,
        ]}
      />
    ),
  };
}

/**
 * A chosen word gets 1 more border and 1 less padding on each side, 2 + 4 instead of 1 + 5
 * vertically, so its outer size stays the same.
 */
function drawText(text: string, props: SwatchProps) {
  const { selected, disabled } = props;
  return {
    frame: [
      SwatchesStyles.textContainerItem,
      props.textContainerStyle,
      selected && [SwatchesStyles.selectedTextContainerItem, props.selectedTextContainerStyle],
      disabled && props.disabledTextContainerStyle,
    ],
    content: (
      <Text
        style={[
          SwatchesStyles.textItem,
          props.textStyle,
          selected && props.selectedTextStyle,
          disabled && props.disabledTextStyle,
        ]}
      >
        {text}
      </Text>
    ),
  };
}

/**
 * The order settles what wins when several are given: `color`, then `image`, then `swatch`, and
 * text last. An item with both `color` and `swatch` is drawn in `color`.
 */
function draw(props: SwatchProps) {
  const { color, image, swatch, value, name } = props;
  if (color) return drawColor(color, props);
  if (image) return drawImage(image, props);
  // A string is taken for a colour, so a picture has to come as an image source, not as a bare
  // address.
  if (swatch) return typeof swatch === 'string' ? drawColor(swatch, props) : drawImage(swatch, props);
  // A `name` alone isn't enough: without a `value` there is no drawing, and `Swatch` shows
  // nothing.
  return value ? drawText(name || value, props) : undefined;
}

/** A colour, a picture or a word to choose. */
export const Swatch = memo(function Swatch(props: SwatchProps) {
  const { name, value, selected = false, disabled, onSelect, render } = props;
  if (render) return render(props);
  const drawing = draw(props);
  return (
    drawing && (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name || value}
        {...chosenState(selected)}
        disabled={disabled}
        style={drawing.frame}
        onPress={() => onSelect?.(props)}
      >
        {drawing.content}
      </TouchableOpacity>
    )
  );
});

/** Of `Swatches` and `Swatch`. */
export const SwatchesStyles = StyleSheet.create({
  borderBox: { alignItems: 'center', justifyContent: 'center', flex: 1 },
  colorContainerItem: { width: 25, height: 25, borderRadius: 25, margin: 5 },
  colorItem: { borderRadius: 25, flex: 1 },
  container: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  imageContainerItem: { margin: 3 },
  imageItem: { width: 25, height: 25 },
  labelContainer: { flexDirection: 'row', marginBottom: 6 },
  labelTitle: { fontWeight: 'bold' },
  selectedColorContainerItem: { borderWidth: 2, borderColor: 'black', padding: 1 },
  selectedImageContainerItem: { borderWidth: 2, borderColor: 'black', padding: 1 },
  selectedImageItem: { width: 19, height: 19 },
  selectedTextContainerItem: {
    borderWidth: 2,
    borderColor: 'black',
    paddingVertical: 4,
    paddingHorizontal: 7,
  },
  textContainerItem: {
    borderWidth: 1,
    borderColor: '#666666',
    margin: 3,
    paddingVertical: 5,
    paddingHorizontal: 8,
  },
  textItem: { textAlign: 'center' },
});
