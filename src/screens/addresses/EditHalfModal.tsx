import { ModalHalfScreen } from '@framework/components/layers/ModalHalfScreen';
import { useAppWindow } from '@platform/app-window';
import type { FoundAddress } from '@src/data/loqate';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { OptionPicker } from '@src/widgets/choices/OptionPicker';
import { addressLines } from '@src/widgets/forms/address-lines';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EnteredAddress } from './use-address-form';

export interface Candidate {
  title: string;
  address: FoundAddress & Partial<EnteredAddress>;
}

interface Question {
  candidates: readonly Candidate[];
  /** Chosen at first. */
  selected: Candidate;
  onSelect: (candidate: Candidate) => void;
}

const HEIGHT = 600;
const texts = keys.addressBookComponent;

const drawCandidate = ({ title, address }: Candidate) => (
  <View>
    <BrandText style={styles.title}>{title}</BrandText>
    <BrandText style={styles.lines}>
      {[address.id, ...addressLines(address, 'comparison')].filter(Boolean).join('\n')}
    </BrandText>
  </View>
);

/** Asks which address to save: what was entered, or what the lookup makes of it. Closing it rejects. */
export const EditHalfModal = makeSheet<Question, Candidate>(
  ({ candidates, selected, onSelect, resolve, reject }) => {
    const window = useAppWindow();
    const [chosen, setChosen] = useState(selected);
    const choose = (candidate: Candidate) => {
      setChosen(candidate);
      onSelect(candidate);
    };
    return (
      <ModalHalfScreen
        visible
        height={HEIGHT}
        containerStyle={[styles.sheet, { height: Math.min(HEIGHT, window.height) }]}
        onRequestClose={reject}
      >
        <ModalHeader title={TLi18n.string(texts.verifyAddress)} onClose={reject} />
        {candidates.length > 1 && (
          <Notification type={NotificationType.ERROR}>{TLi18n.string(texts.editNotification)}</Notification>
        )}
        <ScrollView alwaysBounceVertical={false}>
          <OptionPicker
            options={candidates}
            selected={chosen}
            renderOptionContent={drawCandidate}
            onSelect={choose}
          />
        </ScrollView>
        <CTAButton
          text={TLi18n.string(texts.useThisAddress)}
          style={styles.button}
          handleOnPress={() => resolve(chosen)}
        />
      </ModalHalfScreen>
    );
  },
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  title: { marginBottom: 6, fontFamily: fonts.ghotamBold, fontSize: 15 },
  lines: { color: palette.textSecondary, fontSize: 14, lineHeight: 21 },
  button: { margin: 20 },
});
