import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsResting } from './ScreenHost';

/**
 * A view for what takes much memory and keeps no state of its own. Deep in a stack only its room is left, so that the screen
 * comes back as it was: all that was chosen, loaded and scrolled lies around it.
 */
export function RestingView({ style, children, ...props }: Omit<ViewProps, 'onLayout'>) {
  const isResting = useIsResting();
  const [height, setHeight] = useState<number>();
  return (
    <View
      {...props}
      // Browsers tell of no height while another screen is in view.
      onLayout={({ nativeEvent: { layout } }) => setHeight((known) => layout.height || known)}
      style={[style, isResting && { height }]}
    >
      {!isResting && children}
    </View>
  );
}
