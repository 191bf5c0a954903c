/*
 * Holds what the four steps share: which of them is in view, and the photos chosen so far.
 * `usePhotoSources` supplies the sources whose photos step 1 offers; steps 1 and 2 change the
 * choice through `toggle`, step 2 also writes captions into the chosen items, and step 3 hands its
 * form to `submit`, which sends everything. Only a successful sending leads to step 4, where the
 * shopper starts anew or closes.
 */
import { logError } from '@src/common/log-error';
import { type MediaItem, postCuralateImages } from '@src/data/photo-submission';
import { keys, TLi18n } from '@src/i18n';
import { fontFamily } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceButtons } from './ChoiceButtons';
import { DisconnectButton } from './DisconnectButton';
import { StyledByYouStep1 } from './StyledByYouStep1';
import { StyledByYouStep2 } from './StyledByYouStep2';
import { type Contributor, StyledByYouStep3 } from './StyledByYouStep3';
import { StyledByYouStep4 } from './StyledByYouStep4';
import { usePhotoSources } from './use-photo-sources';

const texts = keys.stylesByYou;
const text = TLi18n.string;

/** Leads a shopper from their photos to the news that these have arrived. */
export function StyledByYou({ onClose }: { onClose: () => void }) {
  const [step, setStep] = useState<1 | 2 | 3 | 4>(1);
  // In the order of choosing. These are the very objects that the sources delivered: `toggle`
  // finds them by identity, and step 2 sets `caption` on them.
  const [media, setMedia] = useState<readonly MediaItem[]>([]);
  // Photos arrive here after an asynchronous read, so the update builds on the choice as it is
  // then, not as it was in this render.
  const { sources, source, tab, openTab } = usePhotoSources((added) =>
    setMedia((chosen) => [...chosen, ...added]),
  );

  const toggle = (image: MediaItem) =>
    setMedia(media.includes(image) ? media.filter((one) => one !== image) : [...media, image]);
  // Step 2 calls this, too, when its last photo is removed: with two left a removal stays in that
  // step, with one it leads back to step 1, as nothing would remain to edit.
  const startAnew = () => {
    setMedia([]);
    setStep(1);
  };
  // A failure ends here: the step and the choice stay as they are, so the shopper can send again.
  // Step 4 tells of success and therefore has to wait for the answer.
  const submit = async ({ displayName, email, subscribe }: Contributor) => {
    try {
      await postCuralateImages({ media, emailAddress: email, displayName, emailOptIn: subscribe });
      setStep(4);
    } catch (error) {
      logError(error);
      showFailure();
    }
  };

  const choice = { source, hasChoice: media.length > 0, onRemoveAll: startAnew };
  // Each render builds all four entries, but only the one for `step` is mounted. What a step keeps
  // to itself, such as the form of step 3, is gone once the shopper leaves it; what must outlast a
  // step belongs in this component.
  const steps = {
    1: {
      title: texts.selectYourContent,
      goBack: undefined,
      content: (
        <StyledByYouStep1
          sources={sources}
          tab={tab}
          onTabPress={openTab}
          selectedImages={media}
          onImagePress={toggle}
        />
      ),
      buttons: (
        <>
          {source.addMore && (
            <CTAButton
              type={CTAButtonTypes.secondary}
              text={text(texts.uploadMoreContent)}
              handleOnPress={source.addMore}
            />
          )}
          <ChoiceButtons {...choice} onNext={() => setStep(2)} />
        </>
      ),
    },
    2: {
      title: texts.editContent,
      goBack: () => setStep(1),
      content: (
        <StyledByYouStep2
          selectedImages={media}
          onImagePress={toggle}
          onRemovePress={(image) => (media.length > 1 ? toggle(image) : startAnew())}
        />
      ),
      buttons: <ChoiceButtons {...choice} onNext={() => setStep(3)} />,
    },
    3: {
      title: texts.tellUsAboutYourself,
      goBack: () => setStep(2),
      content: <StyledByYouStep3 source={source} onBack={() => setStep(2)} onSubmit={submit} />,
      buttons: undefined,
    },
    4: {
      title: texts.tellUsAboutYourself,
      goBack: undefined,
      content: <StyledByYouStep4 />,
      buttons: (
        <>
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={text(texts.uploadMoreContent)}
            handleOnPress={startAnew}
          />
          <CTAButton text={text(texts.close)} handleOnPress={onClose} />
          <DisconnectButton source={source} />
        </>
      ),
    },
  };
  const { title, goBack, content, buttons } = steps[step];
  return (
    <ScreenWrapper
      needInSafeArea
      fixedComponentTop={
        <ModalHeader title={text(title)} titleStyle={styles.title} onBack={goBack} onClose={onClose} />
      }
    >
      <View style={styles.content}>
        <SuspenseView loading={source.isLoading}>{content}</SuspenseView>
      </View>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily, fontSize: 15 },
  content: { flex: 1 },
  buttons: { gap: 20, padding: 20 },
});
