import { TooltipDisplay } from '@framework/components/layers/TooltipDisplay';
import { palette } from '@src/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

export type TooltipProps = Omit<
  ComponentProps<typeof TooltipDisplay>,
  'backgroundColor' | 'borderColor' | 'innerStyle'
>;

/** A remark that floats over the screen and points to what it explains. */
export const Tooltip = ({ children, ...props }: TooltipProps) => (
  <TooltipDisplay {...props} backgroundColor={palette.systemBackgroundPrimary} borderColor={palette.black}>
    <View role="alert">{children}</View>
  </TooltipDisplay>
);
