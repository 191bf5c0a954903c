import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsResting } from './ScreenHost';

/**
 * A view for what takes much memory and keeps no state of its own. Deep in a stack only its room is left, so that the screen
 * comes back as it was: all that was chosen, loaded and scrolled lies around it.
 */
export function RestingView({ style, children, ...props }: Omit<ViewProps, 'onLayout'>) {
  const isResting = useIsResting();
  // Known, it changes nothing until the view rests: each tile of a list would be drawn twice for it.
  const [room] = useState<{ height?: number }>({});
  return (
    <View
      {...props}
      // Browsers tell of no height while another screen is in view.
      onLayout={({ nativeEvent: { layout } }) => {
        room.height = layout.height || room.height;
      }}
      style={[style, isResting && { height: room.height }]}
    >
      {!isResting && children}
    </View>
  );
}
