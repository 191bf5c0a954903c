import { asMember, type PropBindings } from './as-member';
import { PressView, type PressViewProps } from './PressView';

type ViewProps = Omit<PressViewProps, 'onPress'>;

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
    // Only the hook knows what to do with the others. A browser would follow an `href` by itself.
    const view = Object.entries(props).filter(([name]) => !(name in bindings));
    return <PressView {...defaults} {...Object.fromEntries(view)} onPress={press && (() => press())} />;
  }, bindings);
