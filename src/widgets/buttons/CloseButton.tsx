import { keys, TLi18n } from '@src/i18n';
import type { Icon } from '@src/widgets/Icon';
import type { ComponentProps } from 'react';
import { IconButton } from './IconButton';
import type { TouchableProps } from './Touchable';

interface CloseButtonProps extends Pick<TouchableProps, 'style' | 'onPress'> {
  /** The cross, where the ground asks for another one. */
  icon?: ComponentProps<typeof Icon>['icon'];
  size?: number;
}

/** The cross that closes what it stands on. */
export const CloseButton = ({ icon = 'close', size, ...props }: CloseButtonProps) => (
  <IconButton
    icon={icon}
    iconProps={{ size }}
    aria-label={TLi18n.string(keys.tessel.selector.close)}
    {...props}
  />
);
