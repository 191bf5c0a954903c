import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { Icon } from '@src/widgets/Icon';
import { PopupCard } from '@src/widgets/PopupCard';
import { StyleSheet, View } from 'react-native';

const texts = keys.chooseYourStore;

/** Lies over the list and the map. */
export function NoStoresMessage({ onClose }: { onClose: () => void }) {
  const { width, height } = useAppWindow();
  const side = Math.min(height * 0.4, width - 40);
  return (
    <View role="alert" style={styles.layer}>
      <PopupCard
        icon={
          <View style={styles.circle}>
            <Icon icon="blackError" />
          </View>
        }
        title={TLi18n.string(texts.noStoresFound)}
        body={TLi18n.string(texts.noStoresApologyMessage)}
        ctaText={TLi18n.string(keys.button.dismiss)}
        onCTAPress={onClose}
        style={{ width: side, minHeight: side }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: 0,
    bottom: 20,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: '#F89150',
  },
});
