import { Modal } from '@framework/components/Modal';
import { keys, TLi18n } from '@src/i18n';
import { type ImageName, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/CTAButton';
import { TitleText } from '@src/widgets/frame/TitleText';
import { Icon } from '@src/widgets/Icon';
import { IconButton } from '@src/widgets/IconButton';
import { StyleSheet, View } from 'react-native';

interface PopupMessageProps {
  icon?: ImageName;
  title: string;
  body: string;
  ctaText: string;
  onCTAPress: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
}

/** A card in the middle of the dimmed screen. */
export const PopupMessage = ({
  icon = 'blackError',
  title,
  body,
  ctaText,
  onCTAPress,
  onClose,
}: PopupMessageProps) => (
  <Modal visible transparent onRequestClose={onClose}>
    <View style={styles.ground}>
      <View style={styles.card}>
        <Icon icon={icon} size={60} />
        <View>
          <TitleText style={styles.title}>{title}</TitleText>
          <BrandText style={styles.body}>{body}</BrandText>
        </View>
        <CTAButton text={ctaText} style={styles.button} handleOnPress={onCTAPress} />
        {onClose && (
          <IconButton
            icon="closeBlack"
            iconProps={{ size: 12 }}
            aria-label={TLi18n.string(keys.tessel.selector.close)}
            style={styles.close}
            onPress={onClose}
          />
        )}
      </View>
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
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: '90%',
    minHeight: 350,
    padding: 20,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  title: { fontSize: 28, lineHeight: 34 },
  body: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  button: { minHeight: 42, paddingHorizontal: 24, borderRadius: 42 },
  close: { position: 'absolute', top: 20, right: 20 },
});
