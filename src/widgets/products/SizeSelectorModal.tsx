/*
 * Slides a panel up from the bottom with a list of sizes, built from SizeSelector by restyling its
 * boxes into full-width rows. The choice goes straight from the selector to the owner, and the
 * sheet doesn't hide itself: it stays until visible turns false. The cross and the system's
 * request to close call the current onClose, while unmounting calls the one from the first render.
 */
import { Modal } from '@framework/components/layers/Modal';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CloseButton } from '@src/widgets/buttons/CloseButton';
import { TitleText } from '@src/widgets/frame/TitleText';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SizeSelector, type SizeSelectorProps } from './SizeSelector';

interface SizeSelectorModalProps
  extends Pick<SizeSelectorProps, 'sizes' | 'selectedSize' | 'onSelectSize' | 'allowPickOOS'> {
  /**
   * Turning it false hides the sheet but leaves this component mounted, so that alone doesn't call
   * onClose.
   */
  visible: boolean;
  /** Also told when the owner takes the sheet off the screen, so that it doesn't count as open. */
  onClose: () => void;
  /**
   * Is handed to SuspenseView around the list only, so the title and the cross stay in place
   * meanwhile.
   */
  isLoading?: boolean;
  /**
   * An empty title counts as none and gives way to the translated request for a size.
   */
  title?: string;
}

/**
 * Stands at the far end of a sold-out row, where it does the work of the crossing line that the
 * sheet leaves out.
 */
const NotAvailableHelper = () => (
  <BrandText style={styles.note}>{TLi18n.string(keys.pdp.outOfStock)}</BrandText>
);

/** Asks for a size before a product goes into the bag or a list. The owner closes it after the choice. */
export function SizeSelectorModal({
  visible,
  onClose,
  isLoading = false,
  title,
  ...selection
}: SizeSelectorModalProps) {
  // Keeps the onClose of the first render. It is wrapped in a function because useState would call
  // a bare one to get its initial value.
  const [closeAtLast] = useState(() => onClose);
  // The cleanup runs at unmount, as closeAtLast never changes. With onClose itself as the
  // dependency, an owner that passes a new function at each render would be told of a closing
  // every time. The call comes even if the sheet was closed before, so onClose must bear being
  // called again.
  useEffect(() => () => closeAtLast(), [closeAtLast]);
  return (
    <Modal visible={visible} transparent animationType="slide" onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.panel}>
          <TitleText style={styles.title}>{title || TLi18n.string(keys.pdp.selectSize)}</TitleText>
          <View style={styles.sizes}>
            <SuspenseView loading={isLoading}>
              <ScrollView alwaysBounceVertical={false}>
                <SizeSelector
                  {...selection}
                  disableCrossing
                  optionNotAvailableHelper={<NotAvailableHelper />}
                  containerStyle={styles.list}
                  sizeOptionStyle={styles.row}
                  textStyle={styles.name}
                  optionNotAvailableStyle={styles.unavailableRow}
                  optionNotAvailableLabelStyle={styles.unavailableName}
                />
              </ScrollView>
            </SuspenseView>
          </View>
          <CloseButton size={16} style={styles.cross} onPress={onClose} />
        </View>
      </View>
    </Modal>
  );
}

/**
 * The panel ends at 600 and may shrink on low screens, and so may the box around the sizes, which
 * leaves a long list to scroll. The list clears the negative margins that SizeSelector sets for
 * its boxes. A sold-out row trades its margin of 20 for a padding of 20: its ground reaches both
 * edges while its name stays level with the others.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.backgroundModal },
  panel: {
    flexShrink: 1,
    maxHeight: 600,
    paddingTop: 22,
    paddingBottom: 32,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  // Clear of the cross.
  title: { marginBottom: 20, marginHorizontal: 48 },
  sizes: { flexShrink: 1 },
  cross: { position: 'absolute', top: 25, right: 22 },
  list: { flexDirection: 'column', flexWrap: 'nowrap', marginHorizontal: 0, marginBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    marginHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: palette.separatorPrimary,
  },
  name: { flexShrink: 1, color: palette.textPrimary, lineHeight: 22, textAlign: 'left' },
  unavailableRow: {
    marginHorizontal: 0,
    paddingHorizontal: 20,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  unavailableName: { textDecorationLine: 'line-through' },
  note: { fontSize: 15, lineHeight: 22 },
});
