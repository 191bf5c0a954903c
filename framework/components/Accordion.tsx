import { type ReactNode, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { elementRef } from './element-ref';
import { nativeDriver } from './native-driver';
import { pictures } from './pictures';

export interface AccordionProps {
  /** "open" starts it open. Afterwards only presses on the title open and close it. */
  state?: string;
  title?: ReactNode;
  titleTextStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  openTitleStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleImage?: ImageSourcePropType;
  titleImageStyle?: StyleProp<ImageStyle>;
  titleTouchStyle?: StyleProp<ViewStyle>;
  titleUnderlayColor?: string;
  /** Stands in the title, behind its text. */
  liftPropsForm?: ReactNode;
  /** "arrow" or "image"; anything else is a plus that becomes a minus. */
  iconFormat?: string;
  arrowIconImage?: ImageSourcePropType;
  arrowIconStyle?: StyleProp<ImageStyle>;
  /** Angles of the arrow, when open and when closed. */
  arrowRange?: [open: string, closed: string];
  /** Of the arrow's turn, in milliseconds. */
  animationDuration?: number;
  openIconImage?: ImageSourcePropType;
  closedIconImage?: ImageSourcePropType;
  openIconStyle?: StyleProp<ImageStyle>;
  closedIconStyle?: StyleProp<ImageStyle>;
  plusMinusStyle?: StyleProp<TextStyle>;
  /** Takes the place of the children. */
  content?: ReactNode;
  children?: ReactNode;
  /** Called only while the section is open. With it the height isn't animated. */
  renderContent?: () => ReactNode;
  disableAnimation?: boolean;
  /** Room below the content, in points. */
  padding?: number;
  paddingHorizontal?: number;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  openStyle?: StyleProp<ViewStyle>;
  dataSet?: Record<string, string>;
}

const isInput = (target: unknown) => Object(target).tagName === 'INPUT';

/** A section under a title that opens and closes it. */
export function Accordion(props: AccordionProps) {
  const { state, title, content, children, renderContent, disableAnimation, padding = 0 } = props;
  const { paddingHorizontal = 15 } = props;
  const [isOpen, setOpen] = useState(state === 'open');
  const [isMoving, setMoving] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(0));
  /** From 0, closed, to 1, open. */
  const [turn] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const canMove = !disableAnimation && !renderContent;

  const toggle = ({ target }: GestureResponderEvent) => {
    if (isInput(target)) return;
    setOpen(!isOpen);
    const toValue = isOpen ? 0 : contentHeight;
    if (canMove && contentHeight > 0) {
      Animated.spring(height, { toValue, bounciness: 0, useNativeDriver: false }).start(() =>
        setMoving(false),
      );
      setMoving(true);
    } else height.setValue(toValue);
    Animated.timing(turn, {
      toValue: isOpen ? 0 : 1,
      duration: props.animationDuration || 200,
      useNativeDriver: nativeDriver,
    }).start();
  };

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height + padding;
    setContentHeight(measured);
    if (isOpen) height.setValue(measured);
  };

  // What starts open shows at its own height until that is measured.
  const hasMovingHeight = canMove && (contentHeight > 0 || state !== 'open');
  const restingHeight = isOpen ? undefined : 0;
  const outerProps: ViewProps & Pick<AccordionProps, 'dataSet'> = { dataSet: props.dataSet };
  return (
    <View {...outerProps} style={[styles.container, props.style, isOpen && props.openStyle]}>
      <TouchableHighlight
        accessibilityRole="button"
        accessibilityLabel={typeof title === 'string' ? title : undefined}
        // Phones read the one, browsers the other.
        accessibilityState={{ expanded: isOpen }}
        aria-expanded={isOpen}
        underlayColor={props.titleUnderlayColor ?? 'transparent'}
        style={props.titleTouchStyle ?? styles.titleTouch}
        onPress={toggle}
      >
        <View
          style={[styles.titleRow, { paddingHorizontal }, props.titleContainerStyle]}
          // A browser takes a blank typed in a field of the title for a press on the title.
          onKeyUp={(event) => isInput(event.target) && event.preventDefault()}
        >
          {props.titleImage && (
            <Image source={props.titleImage} style={[styles.titleImage, props.titleImageStyle]} />
          )}
          <View style={[styles.title, props.titleStyle, isOpen && props.openTitleStyle]}>
            {typeof title === 'string' ? <Text style={props.titleTextStyle}>{title}</Text> : title}
            {props.liftPropsForm}
          </View>
          <StateIcon {...props} isOpen={isOpen} turn={turn} />
        </View>
      </TouchableHighlight>
      <Animated.View
        ref={elementRef((element) => {
          element.inert = !isOpen;
        })}
        aria-hidden={!isOpen}
        style={{
          height: hasMovingHeight ? height : restingHeight,
          overflow: isOpen && !isMoving ? 'visible' : 'hidden',
        }}
      >
        <View
          onLayout={measure}
          style={[{ paddingHorizontal }, props.contentStyle, hasMovingHeight && styles.measured]}
        >
          {content ?? children}
          {isOpen && renderContent?.()}
        </View>
      </Animated.View>
    </View>
  );
}

interface StateIconProps extends AccordionProps {
  isOpen: boolean;
  turn: Animated.Value;
}

function StateIcon({ isOpen, turn, ...props }: StateIconProps) {
  const { iconFormat, openIconImage, closedIconImage } = props;
  if (iconFormat === 'arrow') {
    const [open, closed] = props.arrowRange ?? ['-90deg', '90deg'];
    const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: [closed, open] });
    return (
      <Animated.Image
        source={props.arrowIconImage ?? pictures.arrow}
        style={[styles.arrow, props.arrowIconStyle, { transform: [{ rotate }] }]}
      />
    );
  }
  if (iconFormat === 'image' && (openIconImage || closedIconImage)) {
    const image = isOpen ? openIconImage : closedIconImage;
    const style = isOpen ? props.openIconStyle : props.closedIconStyle;
    return image && <Image source={image} style={[styles.icon, style]} />;
  }
  return (
    <Text aria-hidden style={[styles.sign, props.plusMinusStyle]}>
      {isOpen ? '–' : '+'}
    </Text>
  );
}

const styles = StyleSheet.create({
  container: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#ccc' },
  titleTouch: { minHeight: 50 },
  titleRow: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', width: '100%' },
  titleImage: { width: 50, height: 50 },
  title: { flex: 1, flexDirection: 'row' },
  arrow: { width: 12, height: 20 },
  icon: { width: 15, height: 15 },
  sign: { fontSize: 20, lineHeight: 20, fontWeight: 'bold' },
  /** Keeps its own height inside the moving one. */
  measured: { position: 'absolute', left: 0, right: 0 },
});
