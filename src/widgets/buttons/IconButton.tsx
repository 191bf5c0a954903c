import { Icon } from '@src/widgets/Icon';
import type { ComponentProps } from 'react';
import { Touchable, type TouchableProps } from './Touchable';

type IconProps = ComponentProps<typeof Icon>;

interface IconButtonProps extends Omit<TouchableProps, 'children'> {
  icon: IconProps['icon'];
  iconProps?: Omit<IconProps, 'icon'>;
}

/** It shows no text, so it needs a label. */
export const IconButton = ({ icon, iconProps, ...props }: IconButtonProps) => (
  <Touchable reach={10} {...props}>
    <Icon icon={icon} {...iconProps} />
  </Touchable>
);
