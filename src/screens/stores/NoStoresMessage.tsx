import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { Icon } from '@src/widgets/Icon';
import { PopupCard } from '@src/widgets/PopupCard';
import { StyleSheet, View } from 'react-native';

const texts = keys.chooseYourStore;

/** A smaller square doesn't hold the text. */
const LEAST_SIDE = 260;

/** Lies over the list and the map, and in a low window also over what stands below them. */
export function NoStoresMessage({ onClose }: { onClose: () => void }) {
  const { width, height } = useAppWindow();
  const side = height * 0.4;
  const room = width - 40;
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
        minHeight={side}
        style={[styles.card, { width: side < LEAST_SIDE ? room : Math.min(side, room) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: '100%',
    paddingBottom: 20,
    pointerEvents: 'box-none',
  },
  card: { boxShadow: '0 2px 12px rgba(0, 0, 0, 0.15)' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: '#F89150',
  },
});
