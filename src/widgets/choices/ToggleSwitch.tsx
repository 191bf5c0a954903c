import { ToggleButton } from '@framework/components/ToggleButton';
import { palette } from '@src/theme';
import type { ComponentProps } from 'react';

/** The kit's switch in the app's colours. It shows no text, so it needs a label. */
export const ToggleSwitch = (props: ComponentProps<typeof ToggleButton>) => (
  <ToggleButton
    containerInactiveColor={palette.buttonTertiary}
    containerActiveColor={palette.buttonPrimary}
    {...props}
  />
);
