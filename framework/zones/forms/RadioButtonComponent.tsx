/*
 * Draws one pressable option of a radio group, and turns a press into an action that carries only
 * the option's value. It keeps no state: whether the dot shows comes in through `selected`, so a
 * press has no visible effect until whoever handles the action passes new props. Both touchables
 * run the same handler, so the ring answers a press as the rest of the option does.
 */
import { useActionCreator } from '@framework/cellary';
import { booleanBinding, textBinding } from '@framework/data-binding/bindings';
import { asMember } from '@framework/zones/as-member';
import { colorPalatte } from '@framework/zones/color-palatte';
import { useAnchorRef } from '@framework/zones/use-anchors';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FormRadioSelect } from './actions';

interface RadioStyle extends ViewStyle {
  buttonColor?: ColorValue;
  selectedButtonColor?: ColorValue;
}

interface RadioButtonProps extends Omit<ViewProps, 'style'> {
  value?: string;
  selected?: boolean;
  style?: StyleProp<RadioStyle>;
}

function BaseRadioButton({
  value,
  selected = false,
  accessible,
  accessibilityHint,
  accessibilityLabel,
  accessibilityRole = 'radio',
  style,
  children,
  ...props
}: RadioButtonProps) {
  const anchor = useAnchorRef(props.nativeID);
  const choose = useActionCreator(FormRadioSelect);
  // An option whose value is missing or an empty string can be pressed, but dispatches nothing.
  const press = () => {
    if (value) choose(value);
  };
  // The two colours are taken out here because a view has no such styles. Without any style,
  // flattening gives nothing and the empty object keeps the destructuring from failing.
  const { buttonColor, selectedButtonColor, ...viewStyle } = StyleSheet.flatten(style) ?? {};
  // Read but not removed, so the same radius rounds both the outer view and the ring, where it
  // replaces the default of 50.
  const { borderRadius } = viewStyle;
  return (
    <TouchableOpacity
      accessible={accessible}
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      aria-checked={selected}
      onPress={press}
    >
      <View {...props} ref={anchor} style={viewStyle}>
        {children}
        <TouchableOpacity
          accessible={false}
          focusable={false}
          onPress={press}
          style={[
            styles.ring,
            buttonColor !== undefined && { borderColor: buttonColor },
            borderRadius !== undefined && { borderRadius },
          ]}
        >
          {selected && (
            <View
              style={[
                styles.dot,
                selectedButtonColor !== undefined && { backgroundColor: selectedButtonColor },
              ]}
            />
          )}
        </TouchableOpacity>
      </View>
    </TouchableOpacity>
  );
}

/** An option of the radio group around it. */
export const RadioButtonComponent = asMember(BaseRadioButton, {
  value: textBinding,
  selected: booleanBinding,
});

const styles = StyleSheet.create({
  ring: {
    width: 30,
    height: 30,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: colorPalatte.borderColorPrimary,
    backgroundColor: colorPalatte.white,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 13, height: 13, borderRadius: 50, backgroundColor: colorPalatte.black },
});
