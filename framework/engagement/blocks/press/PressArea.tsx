import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { type ReactNode, use } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface PressAreaProps {
  onPress?: () => void;
  /** While pressed. */
  activeOpacity?: number;
  accessibilityRole?: 'button' | 'link';
  accessibilityLabel?: string;
  /** Then it isn't one element for a screen reader, which would hide the buttons in it. */
  holdsBlocks?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Can be pressed if there is something to do; else the press goes to what lies around it. */
export function PressArea({
  onPress,
  activeOpacity,
  accessibilityRole = 'link',
  holdsBlocks = false,
  ...view
}: PressAreaProps) {
  const { touchableActiveOpacity = 1 } = use(EngagementContext);
  if (!onPress) return <View {...view} />;
  return (
    <TouchableOpacity
      accessible={!holdsBlocks}
      accessibilityRole={accessibilityRole}
      activeOpacity={activeOpacity || touchableActiveOpacity}
      onPress={onPress}
      {...view}
    />
  );
}
