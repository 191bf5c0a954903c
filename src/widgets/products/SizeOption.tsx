import { keys, TLi18n } from '@src/i18n';
import { View } from 'react-native';
import type { OptionProps } from './ColorOption';
import { OptionHeader } from './OptionHeader';
import { SizePills } from './SizePills';

interface SizeOptionProps extends OptionProps {
  onSizeChartPress: () => void;
  /** The shopper wanted to go on without a size. */
  isMissing?: boolean;
}

/** Lets the shopper choose the size of a product. */
export const SizeOption = ({
  option: { name, values },
  chosen,
  onChoose,
  onSizeChartPress,
  isMissing = false,
  style,
}: SizeOptionProps) => (
  <View role="group" aria-label={name} style={style}>
    <OptionHeader
      value={chosen?.name}
      complaint={isMissing ? TLi18n.string(keys.pdp.selectSize) : undefined}
      onSizeChartPress={onSizeChartPress}
    >
      {name}
    </OptionHeader>
    <SizePills sizes={values} selectedSize={chosen?.value} onSelectSize={onChoose} />
  </View>
);
