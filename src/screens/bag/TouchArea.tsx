import { Pressable, type PressableProps } from 'react-native';

/** For fingers and mice alone: keyboards and screen readers have another way to what it does, and pass it over. */
export const TouchArea = (props: PressableProps) => <Pressable accessible={false} tabIndex={-1} {...props} />;
