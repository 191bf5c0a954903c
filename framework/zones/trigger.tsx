import { Pressable, type PressableProps, type ViewProps } from 'react-native';
import { asMember, type PropBindings } from './as-member';
import { useAnchorRef } from './use-anchors';

/** What can be pressed for what the hook gives. One within another takes the press alone. */
export const trigger = <Props extends object>(
  bindings: PropBindings<Props>,
  useOnPress: (props: Props) => () => void,
  { onPressIn }: Pick<PressableProps, 'onPressIn'> = {},
) =>
  asMember<Props & ViewProps>((props) => {
    const press = useOnPress(props);
    return (
      <Pressable
        {...props}
        ref={useAnchorRef(props.nativeID)}
        onPressIn={onPressIn}
        onPress={() => press()}
      />
    );
  }, bindings);
