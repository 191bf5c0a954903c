/*
 * Shows a number with a button on either side, and lets it be typed if asked. Buttons and field
 * all end in one change function, which stores the number and reports it through onChange. A count
 * from the owner overrides the stored number on the next render. The chosen layout decides the
 * order of the three pieces and their default styles.
 */
import { Fragment, memo, type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { elementRef } from './element-ref';
import { pictures } from './pictures';

/**
 * It gets the number now shown and the function that carries out the press.
 */
type RenderButton = (count: number, press: () => void) => ReactNode;

export interface StepperProps {
  /** Unless it is 0 this number is shown: a press only asks for another. Without it the stepper counts by itself. */
  count?: number;
  /**
   * At this number the built-in decrease button is disabled.
   */
  countLowerLimit?: number;
  /** None, or 0, is no limit. */
  countUpperLimit?: number;
  /** "horizontalCenter", "horizontalLeft" or "vertical". */
  format?: string;
  /** The number can be typed. */
  editable?: boolean;
  /**
   * Stands before the number, separated by a space in the text given to renderText and to the
   * field. It also names the field for screen readers.
   */
  prefix?: string;
  prefixStyle?: StyleProp<TextStyle>;
  /**
   * Of the number alone, when it is drawn as plain text.
   */
  qtyStyle?: StyleProp<TextStyle>;
  /** These two take the place of the layout's own. */
  counterStyle?: StyleProp<TextStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  qtyChangeButtonStyle?: StyleProp<ViewStyle>;
  qtyChangeImageStyle?: StyleProp<ImageStyle>;
  increaseButtonImage?: ImageSourcePropType;
  decreaseButtonImage?: ImageSourcePropType;
  /** Of the decrease button when one more press reaches the lower limit. */
  removeButtonImage?: ImageSourcePropType;
  /**
   * Takes the place of the whole button. The disabled state isn't passed along, so the renderer
   * has to heed the limit itself.
   */
  renderIncreaseButton?: RenderButton;
  renderDecreaseButton?: RenderButton;
  /**
   * Goes before editable: with it no field is drawn.
   */
  renderText?: (text: string, style: StyleProp<TextStyle>, count: number) => ReactNode;
  /**
   * Gets the new number after each press or typed entry, following the button's own callback.
   */
  onChange?: (count: number) => void;
  /**
   * Like its counterpart, it gets the number after the press: from 2 it is called with 3.
   */
  onIncreaseButtonPress?: (count: number) => void;
  onDecreaseButtonPress?: (count: number) => void;
}

/** The number that is left of a typed text without all that is no digit. */
function typedCount(text: string, upperLimit?: number): number | undefined {
  // The field's text includes the prefix, so "Qty 12" has to become "12" here.
  const digits = text.replace(/\D/g, '');
  // With a limit of 99, "250" gives 99. An upper limit of 0 or none falls through to the largest
  // exact integer. Text without digits gives undefined, which is not the same as 0.
  return digits ? Math.min(Number(digits), upperLimit || Number.MAX_SAFE_INTEGER) : undefined;
}

/** A whole number between a button that lowers it and one that raises it. */
export const Stepper = memo(function Stepper(props: StepperProps) {
  const { count = 0, countLowerLimit = 0, countUpperLimit, prefix, renderText } = props;
  const [held, setHeld] = useState(count);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. If count stays 3, a press to 4 falls back to 3 here, unless the owner passes
  // 4 in the meantime. A count of 0 leaves the held number alone.
  if (count && count !== held) setHeld(count);

  const change = (next: number) => {
    setHeld(next);
    props.onChange?.(next);
  };
  const decrease = () => {
    // The button's callback runs before the number is stored and before onChange.
    props.onDecreaseButtonPress?.(held - 1);
    change(held - 1);
  };
  const increase = () => {
    props.onIncreaseButtonPress?.(held + 1);
    change(held + 1);
  };
  const type = (text: string) => {
    const typed = typedCount(text, countUpperLimit);
    // An emptied field changes nothing: the last number is kept, and no callback runs.
    if (typed !== undefined) change(typed);
  };

  // A missing or unknown format gives the centred layout.
  const layout = layouts[props.format as keyof typeof layouts] ?? layouts.horizontalCenter;
  const text = prefix ? `${prefix} ${held}` : String(held);
  const textStyle = props.counterStyle ?? layout.counter;
  const drawNumber = () => {
    if (renderText) return renderText(text, textStyle, held);
    if (props.editable) {
      return (
        <TextInput
          // A browser's field doesn't fit its text by itself.
          ref={elementRef((field) => field.setAttribute('size', String(text.length)))}
          accessibilityLabel={prefix || 'Quantity'}
          keyboardType="phone-pad"
          // What is typed takes the place of the number.
          selectTextOnFocus
          value={text}
          style={[styles.field, textStyle]}
          onChangeText={type}
        />
      );
    }
    return (
      <Text style={textStyle}>
        {prefix ? <Text style={props.prefixStyle}>{prefix}</Text> : null}
        <Text style={props.qtyStyle}>{held}</Text>
      </Text>
    );
  };

  // With a lower limit of 0 this is true from 1 downwards, since 1 <= 0 + 1. The decrease button
  // then shows the remove picture, if there is one.
  const lowestIsNext = held <= countLowerLimit + 1;
  // The keys are the names used in a layout's order, so a piece missing there would not be drawn.
  const pieces = {
    decrease: props.renderDecreaseButton ? (
      props.renderDecreaseButton(held, decrease)
    ) : (
      <StepButton
        label="Decrease"
        image={(lowestIsNext && props.removeButtonImage) || props.decreaseButtonImage || pictures.decrease}
        disabled={held <= countLowerLimit}
        onPress={decrease}
        style={props.qtyChangeButtonStyle}
        imageStyle={props.qtyChangeImageStyle}
      />
    ),
    number: drawNumber(),
    increase: props.renderIncreaseButton ? (
      props.renderIncreaseButton(held, increase)
    ) : (
      <StepButton
        label="Increase"
        image={props.increaseButtonImage ?? pictures.increase}
        disabled={Boolean(countUpperLimit && held >= countUpperLimit)}
        onPress={increase}
        style={props.qtyChangeButtonStyle}
        imageStyle={[layout.increaseImage, props.qtyChangeImageStyle]}
      />
    ),
  };
  return (
    <View style={props.stepperStyle ?? layout.container}>
      {layout.order.map((piece) => (
        <Fragment key={piece}>{pieces[piece]}</Fragment>
      ))}
    </View>
  );
});

interface StepButtonProps {
  label: string;
  image: ImageSourcePropType;
  disabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/**
 * What isn't named here, such as disabled, onPress and style, goes to the touchable. The caller's
 * image style comes last and can override the 25 by 25 size.
 */
const StepButton = ({ label, image, imageStyle, ...touchable }: StepButtonProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} activeOpacity={0.5} {...touchable}>
    <Image source={image} resizeMode="contain" style={[StepperStyles.buttonImage, imageStyle]} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ field: { textAlign: 'center' } });

/**
 * The frame shared by both directions, which differ only in flexDirection.
 */
const container: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#333',
  padding: 5,
};

/**
 * It has to stand above layouts, which reads these styles as soon as the module loads.
 */
export const StepperStyles = StyleSheet.create({
  buttonDisable: { borderRadius: 1, tintColor: '#df3c2b' },
  buttonImage: { width: 25, height: 25 },
  buttonIncreaseHorizontalLeft: { marginLeft: 5 },
  counterHorizontalCenter: { marginHorizontal: 10 },
  counterHorizontalLeft: { marginRight: 10 },
  counterVertical: { marginVertical: 10 },
  stepperHorizontalContainer: { ...container, flexDirection: 'row' },
  stepperVerticalContainer: { ...container, flexDirection: 'column' },
});

interface Layout {
  /**
   * From left to right, or from top to bottom in a column.
   */
  order: readonly ('decrease' | 'number' | 'increase')[];
  container: ViewStyle;
  counter: TextStyle;
  increaseImage?: ImageStyle;
}

/**
 * In horizontalLeft the two buttons are neighbours, so the increase picture gets a margin of its
 * own. In the others the number's margins keep them apart. The vertical one has increase on top.
 */
const layouts: Record<'horizontalCenter' | 'horizontalLeft' | 'vertical', Layout> = {
  horizontalCenter: {
    order: ['decrease', 'number', 'increase'],
    container: StepperStyles.stepperHorizontalContainer,
    counter: StepperStyles.counterHorizontalCenter,
  },
  horizontalLeft: {
    order: ['number', 'decrease', 'increase'],
    container: StepperStyles.stepperHorizontalContainer,
    counter: StepperStyles.counterHorizontalLeft,
    increaseImage: StepperStyles.buttonIncreaseHorizontalLeft,
  },
  vertical: {
    order: ['increase', 'number', 'decrease'],
    container: StepperStyles.stepperVerticalContainer,
    counter: StepperStyles.counterVertical,
  },
};
