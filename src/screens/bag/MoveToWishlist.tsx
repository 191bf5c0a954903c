import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet } from 'react-native';

export const MoveToWishlist = ({ onPress }: { onPress: () => void }) => (
  <Touchable reach={10} style={styles.button} onPress={onPress}>
    <Icon icon="cartFavoriteIcon" size={16} />
    <BrandText style={styles.text}>{TLi18n.string(keys.cart.moveToWishlist)}</BrandText>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, marginTop: 12 },
  text: { flexShrink: 1, fontFamily: fonts.ghotamMedium, fontSize: 12, textTransform: 'uppercase' },
});
