import { Modal } from '@framework/components/layers/Modal';
import type { ImageName } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { PopupCard, type PopupCardProps } from '@src/widgets/PopupCard';
import { StyleSheet, View } from 'react-native';

interface PopupMessageProps extends PopupCardProps {
  icon?: ImageName;
}

/** A card in the middle of the dimmed screen. */
export const PopupMessage = ({ icon = 'blackError', ...props }: PopupMessageProps) => (
  <Modal visible transparent onRequestClose={props.onClose}>
    <View style={styles.ground}>
      <PopupCard {...props} icon={<Icon icon={icon} size={60} />} minHeight={350} style={styles.card} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(52, 52, 52, 0.6)',
  },
  card: { width: '90%' },
});
