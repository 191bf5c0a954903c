import { makeModal } from '@framework/app-shell/modals';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { TitleText } from '@src/widgets/frame/TitleText';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PopupMessage } from './PopupMessage';
import { useLocationRequest } from './use-location-request';

const texts = keys.locationRequestOverlay;

/** Explains what the app wants to know the shopper's location for, and asks for it. */
export const RequestLocationPermissionsModal = makeModal(
  ({ resolve }) => {
    const request = useLocationRequest(resolve);
    const { allowedInApp, new: first } = texts.description;
    return (
      <TouchBoundary label={screenLabels.requestLocation}>
        <SafeAreaView edges={['bottom']} style={styles.screen}>
          <Image source={assetsImages.locationPermissionsBanner} style={styles.picture} />
          <View style={styles.panel}>
            <TitleText style={styles.title}>{TLi18n.string(texts.header)}</TitleText>
            <BrandText style={styles.text}>
              {TLi18n.string(request.isForMore ? allowedInApp : first)}
            </BrandText>
            <View>
              <CTAButton text={TLi18n.string(texts.ctaButtonTitle)} handleOnPress={request.ask} />
              {request.canSkip && (
                <CTAButton
                  type={CTAButtonTypes.underline}
                  text="skip"
                  styleText={styles.skip}
                  handleOnPress={request.skip}
                />
              )}
            </View>
          </View>
        </SafeAreaView>
        {request.needsSettings && (
          <PopupMessage
            icon="mapPinPink"
            title={TLi18n.string(texts.title)}
            body={TLi18n.string(texts.body)}
            ctaText={TLi18n.string(texts.ctaText)}
            onCTAPress={request.openSettings}
            onClose={request.closeSettings}
          />
        )}
      </TouchBoundary>
    );
  },
  { navigationOptions: { modalPresentationStyle: 'fullScreen' } },
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  picture: { flex: 1, width: '100%' },
  panel: {
    justifyContent: 'space-between',
    gap: 16,
    minHeight: '40%',
    paddingTop: '8%',
    paddingBottom: '6%',
    paddingHorizontal: 20,
  },
  title: { fontSize: 39, lineHeight: 42 },
  skip: { textTransform: 'uppercase' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
