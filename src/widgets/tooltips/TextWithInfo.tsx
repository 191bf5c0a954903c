import type { ImageName } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import type { ComponentProps } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TooltipAnchor } from './TooltipAnchor';

type AnchorProps = ComponentProps<typeof TooltipAnchor>;

interface TextWithInfoProps
  extends Omit<TextProps, 'children'>,
    Pick<AnchorProps, 'timeout' | 'tooltipStyle' | 'tooltipArrowContainerStyle'> {
  text: string;
  /** The explanation behind the icon. */
  tooltip: string;
  icon?: ImageName;
  /** With these two the owner decides whether the tooltip shows. */
  showTooltip?: AnchorProps['show'];
  handleTooltipChange?: AnchorProps['handleChange'];
  tooltipWidth?: number;
  tooltipTextStyle?: StyleProp<TextStyle>;
  tooltipAnchorStyle?: StyleProp<ViewStyle>;
}

/** A label with an icon that explains it. */
export const TextWithInfo = ({
  text,
  tooltip,
  icon = 'helpOutline',
  timeout,
  showTooltip,
  handleTooltipChange,
  tooltipWidth,
  tooltipTextStyle,
  tooltipStyle,
  tooltipArrowContainerStyle,
  tooltipAnchorStyle,
  ...label
}: TextWithInfoProps) => (
  <View style={styles.row}>
    <BrandText {...label}>{text}</BrandText>
    <TooltipAnchor
      aria-label={text}
      text={tooltip}
      timeout={timeout}
      show={showTooltip}
      handleChange={handleTooltipChange}
      width={tooltipWidth}
      textStyle={tooltipTextStyle}
      tooltipStyle={tooltipStyle}
      tooltipArrowContainerStyle={tooltipArrowContainerStyle}
      style={tooltipAnchorStyle}
    >
      <Icon icon={icon} size={20} />
    </TooltipAnchor>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
