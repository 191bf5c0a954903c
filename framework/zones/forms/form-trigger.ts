import type { PropBindings } from '@framework/zones/as-member';
import { trigger } from '@framework/zones/trigger';
import { Keyboard } from 'react-native';

/**
 * A trigger that acts on the form around it. Pages leave the keyboard up when something is pressed; here the typing
 * ends first, so that the form knows the whole text.
 */
export const formTrigger = <Props extends object>(
  bindings: PropBindings<Props>,
  useOnPress: (props: Props) => () => void,
) => trigger(bindings, useOnPress, { onPressIn: () => Keyboard.dismiss() });
