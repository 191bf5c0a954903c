import { elementRef } from '@framework/components/element-ref';
import { pictures } from '@framework/components/pictures';
import { Fragment, type ReactNode } from 'react';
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

type RenderButton = (count: number, press: () => void) => ReactNode;

/** What can be told of a stepper's look. */
export interface StepperLook {
  /** "horizontalCenter", "horizontalLeft" or "vertical". */
  format?: string;
  /** The number can be typed. */
  editable?: boolean;
  prefix?: string;
  /** These two take the place of the layout's own. */
  counterStyle?: StyleProp<TextStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  increaseButtonImage?: ImageSourcePropType;
  decreaseButtonImage?: ImageSourcePropType;
  renderIncreaseButton?: RenderButton;
  renderDecreaseButton?: RenderButton;
  renderText?: (text: string, style: StyleProp<TextStyle>, count: number) => ReactNode;
}

interface StepperViewProps extends StepperLook {
  count: number;
  /** Typed numbers above it become it. None, or 0, is no limit. */
  countUpperLimit?: number;
  canDecrease: boolean;
  canIncrease: boolean;
  onDecrease: () => void;
  onIncrease: () => void;
  onType: (count: number) => void;
  qtyChangeButtonStyle?: StyleProp<ViewStyle>;
  qtyChangeImageStyle?: StyleProp<ImageStyle>;
  /** The plain text of the number, where it differs from the prefix and the number. */
  children?: ReactNode;
}

/** The number that is left of a typed text without all that is no digit. */
function typedCount(text: string, upperLimit?: number): number | undefined {
  const digits = text.replace(/\D/g, '');
  return digits ? Math.min(Number(digits), upperLimit || Number.MAX_SAFE_INTEGER) : undefined;
}

/** A number between its two buttons. Whoever draws it counts. */
export function StepperView({ count, prefix, renderText, ...props }: StepperViewProps) {
  const layout = layouts[props.format as keyof typeof layouts] ?? layouts.horizontalCenter;
  const text = prefix ? `${prefix} ${count}` : String(count);
  const textStyle = props.counterStyle ?? layout.counter;
  const type = (typed: string) => {
    const number = typedCount(typed, props.countUpperLimit);
    if (number !== undefined) props.onType(number);
  };
  const drawNumber = () => {
    if (renderText) return renderText(text, textStyle, count);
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
      <Text accessibilityLiveRegion="polite" style={textStyle}>
        {props.children ?? text}
      </Text>
    );
  };

  const pieces = {
    decrease: props.renderDecreaseButton ? (
      props.renderDecreaseButton(count, props.onDecrease)
    ) : (
      <StepButton
        label="Decrease"
        image={props.decreaseButtonImage ?? pictures.decrease}
        disabled={!props.canDecrease}
        onPress={props.onDecrease}
        style={props.qtyChangeButtonStyle}
        imageStyle={props.qtyChangeImageStyle}
      />
    ),
    number: drawNumber(),
    increase: props.renderIncreaseButton ? (
      props.renderIncreaseButton(count, props.onIncrease)
    ) : (
      <StepButton
        label="Increase"
        image={props.increaseButtonImage ?? pictures.increase}
        disabled={!props.canIncrease}
        onPress={props.onIncrease}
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
}

interface StepButtonProps {
  label: string;
  image: ImageSourcePropType;
  disabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

const StepButton = ({ label, image, imageStyle, ...touchable }: StepButtonProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} activeOpacity={0.5} {...touchable}>
    <Image source={image} resizeMode="contain" style={[StepperStyles.buttonImage, imageStyle]} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ field: { textAlign: 'center' } });

const container: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#333',
  padding: 5,
};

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
  order: readonly ('decrease' | 'number' | 'increase')[];
  container: ViewStyle;
  counter: TextStyle;
  increaseImage?: ImageStyle;
}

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
