import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Image, StyleSheet, View } from 'react-native';

const { titles, subTitles } = keys.onBoarding.carousel;

const slides = [
  { title: titles.exclusive, subtitle: subTitles.exclusive, picture: assetsImages.onboardingExclusive },
  { title: titles.freeShipping, subtitle: subTitles.freeShipping, picture: assetsImages.freeDelivery },
  { title: titles.returns, subtitle: subTitles.returns, picture: assetsImages.returns },
];

const CARD_WIDTH = 289;
const GAP = 15;

/** What a shopper has of the app. */
export const WelcomeCarousel = () => (
  <MultiCarousel
    data={slides}
    itemWidth={CARD_WIDTH + GAP}
    centerMode
    itemStyle={styles.cell}
    dotStyle={styles.dot}
    dotActiveStyle={styles.activeDot}
    renderItem={({ item: { title, subtitle, picture } }) => (
      <View style={styles.card}>
        <Image source={picture} style={styles.picture} />
        <BrandText style={styles.title}>{TLi18n.string(title)}</BrandText>
        <BrandText style={styles.subtitle}>{TLi18n.string(subtitle)}</BrandText>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  cell: { paddingHorizontal: GAP / 2 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    minHeight: 279,
    marginBottom: 20,
    paddingVertical: 54,
    paddingHorizontal: 30,
    borderRadius: 14,
    backgroundColor: palette.backgroundCarouselItem,
  },
  picture: { marginBottom: 25 },
  title: { color: palette.backgroundCarouselTitle, fontFamily: fonts.ghotamBold, fontSize: 17 },
  subtitle: { marginTop: 8, fontSize: 16, lineHeight: 21, textAlign: 'center' },
  dot: {
    width: 10,
    height: 10,
    marginHorizontal: 5,
    borderWidth: 1,
    borderColor: palette.black,
    backgroundColor: 'transparent',
  },
  activeDot: { backgroundColor: palette.black },
});
