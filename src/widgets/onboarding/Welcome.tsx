import { makeModal, useModals } from '@framework/app-shell/modals';
import { fillingPicture } from '@framework/components/filling-picture';
import { TouchBoundary } from '@platform/crash-reporter';
import { pop } from '@platform/navigation';
import { screenLabels } from '@src/analytics/screen-labels';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { background } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TitleText } from '@src/widgets/frame/TitleText';
import { useOpen } from '@src/widgets/frame/use-open';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { type HelpPageName, helpPagePath, helpPageTitle } from '@src/widgets/web-view/help-pages';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useOnboarding } from './use-onboarding';
import { WelcomeCarousel } from './WelcomeCarousel';

const texts = keys.onBoarding;

/** Greets a shopper who is here for the first time, and is over once they have chosen how to go on. */
export const WelcomeModal = makeModal(
  ({ resolve }) => {
    const open = useOpen();
    const { dismissAllModals } = useModals();
    const { showWelcomeModal } = useOnboarding();
    const signInGate = useSignInGate({ joinDelay: 500, waitForJoin: true, isForWishlist: false });
    const enter = useOneAtATime(async (options?: { isNew: boolean }) => {
      if (await signInGate(options)) resolve();
    });

    const openPage = async (name: HelpPageName) => {
      resolve();
      await dismissAllModals();
      await open(`onboarding-webviews/${name}`, {
        title: helpPageTitle(name),
        uri: helpPagePath(name),
        backButtonOverride: (componentId: string) => {
          pop(componentId).catch(noop);
          showWelcomeModal().catch(logError);
        },
      });
    };
    const drawLink = (name: HelpPageName, label: string) => (
      <Touchable role="link" reach={10} onPress={() => openPage(name).catch(logError)}>
        <BrandText style={styles.linkText}>{TLi18n.string(label)}</BrandText>
      </Touchable>
    );

    return (
      <TouchBoundary label={screenLabels.welcome}>
        <Image source={background.guest} style={styles.picture} />
        <ScreenWrapper scroll scrollViewProps={{ contentContainerStyle: styles.page }}>
          <TitleText style={styles.title}>{TLi18n.string(texts.title)}</TitleText>
          <WelcomeCarousel />
          <View style={styles.buttons}>
            <CTAButton text={TLi18n.string(texts.login)} handleOnPress={() => enter()} />
            <CTAButton
              type={CTAButtonTypes.secondary}
              text={TLi18n.string(texts.createAccount)}
              style={styles.join}
              handleOnPress={() => enter({ isNew: true })}
            />
            <CTAButton
              type={CTAButtonTypes.underline}
              text={TLi18n.string(texts.continueAsGuest)}
              style={styles.guest}
              handleOnPress={() => resolve()}
            />
          </View>
          <View style={styles.links}>
            {drawLink('contact-us', texts.customerService)}
            <Text style={styles.linkText}>{' | '}</Text>
            {drawLink('terms-of-use', texts.termsOfUse)}
          </View>
        </ScreenWrapper>
      </TouchBoundary>
    );
  },
  { navigationOptions: { modalPresentationStyle: 'fullScreen' } },
);

const styles = StyleSheet.create({
  picture: fillingPicture,
  page: { flexGrow: 1, paddingTop: 70, paddingBottom: 50 },
  title: { marginHorizontal: 20, marginBottom: 20, fontSize: 39, lineHeight: 42 },
  buttons: { marginTop: 53, marginHorizontal: 20 },
  join: { marginTop: 15, backgroundColor: 'transparent' },
  guest: { marginTop: 5 },
  links: { flexDirection: 'row', justifyContent: 'center', marginTop: 30 },
  linkText: { fontSize: 14 },
});
