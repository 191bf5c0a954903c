import type { CommerceCartItem } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { IconButton } from '@src/widgets/buttons/IconButton';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet, View } from 'react-native';

interface CartItemHeaderProps extends Pick<CommerceCartItem, 'title'> {
  onPress?: () => void;
  /** Without it the line can't be removed by itself. */
  onRemove?: () => void;
  isSoldOut: boolean;
}

export function CartItemHeader({ title, onPress, onRemove, isSoldOut }: CartItemHeaderProps) {
  const heading = <BrandText style={[styles.title, !isSoldOut && styles.strong]}>{title}</BrandText>;
  return (
    <View style={styles.row}>
      {onPress ? (
        <Touchable role="link" style={styles.link} onPress={onPress}>
          {heading}
        </Touchable>
      ) : (
        heading
      )}
      {onRemove && (
        <IconButton
          icon="close"
          iconProps={{ size: 16, color: palette.iconInactive }}
          aria-label={TLi18n.string(keys.cart.removeItem)}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 20 },
  link: { flexShrink: 1 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
  strong: { fontFamily: fonts.ghotamMedium },
});
