import { keys, TLi18n } from '@src/i18n';
import { IconButton } from '@src/widgets/buttons/IconButton';
import type { StyleProp, ViewStyle } from 'react-native';

interface BackArrowProps {
  goBack: () => void;
  arrowWrapperStyles?: StyleProp<ViewStyle>;
}

export const BackArrow = ({ goBack, arrowWrapperStyles }: BackArrowProps) => (
  <IconButton
    icon="arrowLeft"
    iconProps={{ size: 24 }}
    aria-label={TLi18n.string(keys.accessibility.goBack)}
    style={arrowWrapperStyles}
    onPress={goBack}
  />
);
