import type { CommerceImage, CommerceOption, CommerceProduct } from '@framework/commerce/records';
import { nameSelectedOptions } from '@framework/commerce/selected-options';
import { fonts, textStyles } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import type { Choice } from '@src/widgets/products/choice';
import { Price } from '@src/widgets/products/Price';
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';

/** What the mini-bag tells of a thing that has come into the bag. */
export interface AddedItem extends Partial<Pick<CommerceProduct, 'title' | 'price' | 'originalPrice'>> {
  image?: CommerceImage;
  variant?: Pick<Choice, 'optionValues'>;
  /** Where the names of the variant's colour and size stand. */
  options?: readonly CommerceOption[];
  salesFromPromo?: boolean;
}

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

interface MiniBagItemProps extends AddedItem {
  pictureStyle?: StyleProp<ImageStyle>;
}

export const MiniBagItem = ({ image, title, variant, options, pictureStyle, ...price }: MiniBagItemProps) => (
  <View style={styles.row}>
    {image?.uri ? <Image source={image} style={[styles.picture, pictureStyle]} /> : null}
    <View style={styles.texts}>
      <BrandText numberOfLines={2} style={styles.title}>
        {title}
      </BrandText>
      <Price {...price} withCurrency style={styles.price} />
      {nameSelectedOptions(variant?.optionValues, options).map(({ id, name, value }) => (
        <Text key={id} style={styles.option}>
          {`${capitalize(id)}: `}
          <Text style={styles.value}>{(name ?? value).toUpperCase()}</Text>
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: { width: 98, height: 149, marginRight: 20 },
  texts: { flexShrink: 1 },
  title: { marginBottom: 5, fontFamily: fonts.ghotamMedium, fontSize: 16, lineHeight: 24 },
  price: { flexWrap: 'wrap' },
  option: { ...textStyles.common, marginTop: 8, fontSize: 15, letterSpacing: 0.5 },
  value: { fontWeight: 'bold' },
});
