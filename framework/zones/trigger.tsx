import { Pressable, type ViewProps } from 'react-native';
import { asMember, type PropBindings } from './as-member';
import { useAnchorRef } from './use-anchors';

/**
 * What can be pressed for what the hook gives, and can't while it gives nothing. One within another takes the press
 * alone. Documents may set something else than the defaults, such as a role.
 */
export const trigger = <Props extends object>(
  bindings: PropBindings<Props>,
  useOnPress: (props: Props) => (() => void) | undefined,
  defaults?: ViewProps,
) =>
  asMember<Props & ViewProps>((props) => {
    const press = useOnPress(props);
    return (
      <Pressable
        {...defaults}
        {...props}
        ref={useAnchorRef(props.nativeID)}
        disabled={!press}
        onPress={() => press?.()}
      />
    );
  }, bindings);
