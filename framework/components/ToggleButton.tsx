import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type AccessibilityProps,
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { chosenState } from './chosen-state';
import { forgiving } from './forgiving';
import { palette } from './theme';

/** For what stands beside the switch and belongs to it. */
export interface ToggleHandle {
  press: () => void;
}

interface ToggleButtonProps
  extends Pick<
    AccessibilityProps,
    'accessible' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'
  > {
  ref?: Ref<ToggleHandle>;
  /** Whether it is on at first; from then on only presses switch it. */
  state?: boolean;
  /** May promise whether the press has worked. Until then no other counts; after a `false` the pin goes back. */
  onPress?: ((isOn: boolean) => void) | ((isOn: boolean) => Promise<boolean>);
  disabled?: boolean;
  /** The pin jumps instead of sliding. */
  disableAnimation?: boolean;
  containerActiveColor?: string;
  containerInactiveColor?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerActiveStyle?: StyleProp<ViewStyle>;
  containerPinStyle?: StyleProp<ViewStyle>;
  containerPinActiveStyle?: StyleProp<ViewStyle>;
  /** Draws what is in the pin. */
  renderTogglePin?: () => ReactNode;
  dataSet?: Record<string, string>;
}

/** A switch: its pin stands at the left end of the track when it is off, at the right end when it is on. */
export const ToggleButton = forgiving(function ToggleButton({
  ref,
  state = false,
  onPress,
  disabled = false,
  disableAnimation = false,
  containerActiveColor = palette.primary,
  containerInactiveColor = palette.surface,
  wrapperStyle,
  containerStyle,
  containerActiveStyle,
  containerPinStyle,
  containerPinActiveStyle,
  renderTogglePin,
  accessibilityRole = 'button',
  dataSet,
  ...accessibility
}: ToggleButtonProps) {
  const [isOn, setOn] = useState(Boolean(state));
  const isWaiting = useRef(false);
  const [trackWidth, setTrackWidth] = useState(TRACK_WIDTH);
  const [pinWidth, setPinWidth] = useState(PIN_WIDTH);
  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  const color = position.interpolate({
    inputRange: [0, 1],
    outputRange: [containerInactiveColor, disabled ? containerInactiveColor : containerActiveColor],
  });
  const paddingLeft = position.interpolate({ inputRange: [0, 1], outputRange: [0, trackWidth - pinWidth] });

  const moveTo = (isNowOn: boolean) => {
    const toValue = isNowOn ? 1 : 0;
    setOn(isNowOn);
    if (disableAnimation) position.setValue(toValue);
    else Animated.spring(position, { toValue, bounciness: 0, useNativeDriver: false }).start();
  };
  const toggle = async () => {
    if (disabled || isWaiting.current) return;
    const outcome = onPress?.(!isOn);
    moveTo(!isOn);
    isWaiting.current = true;
    try {
      if (outcome && (await outcome) === false) moveTo(isOn);
    } finally {
      isWaiting.current = false;
    }
  };

  useImperativeHandle(ref, () => ({ press: toggle }));

  const wrapper = { dataSet };
  return (
    <View style={wrapperStyle} {...wrapper}>
      <TouchableWithoutFeedback
        accessibilityRole={accessibilityRole}
        {...chosenState(isOn)}
        {...accessibility}
        disabled={disabled}
        onPress={toggle}
      >
        <Animated.View
          // In a browser the touchable keeps it to itself.
          {...chosenState(isOn)}
          style={[styles.track, containerStyle, { backgroundColor: color }, isOn && containerActiveStyle]}
          onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        >
          <Animated.View style={{ paddingLeft }}>
            <Animated.View
              style={[styles.pin, containerPinStyle, { borderColor: color }, isOn && containerPinActiveStyle]}
              onLayout={({ nativeEvent }) => setPinWidth(nativeEvent.layout.width)}
            >
              {renderTogglePin?.()}
            </Animated.View>
          </Animated.View>
        </Animated.View>
      </TouchableWithoutFeedback>
    </View>
  );
});

const TRACK_WIDTH = 50;
const PIN_WIDTH = 32;

const styles = StyleSheet.create({
  track: { width: TRACK_WIDTH, height: PIN_WIDTH, borderRadius: PIN_WIDTH / 2, justifyContent: 'center' },
  pin: {
    width: PIN_WIDTH,
    height: PIN_WIDTH,
    borderRadius: PIN_WIDTH / 2,
    backgroundColor: palette.background,
    borderWidth: 2,
  },
});
