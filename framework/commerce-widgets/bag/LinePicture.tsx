import type { CommerceImage } from '@framework/commerce/records';
import { TouchableHighlightLink } from '@framework/components/buttons/link-touchables';
import { grays } from '@framework/components/theme';
import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

interface LinePictureProps {
  /** The first one with an address is shown. */
  images?: readonly CommerceImage[];
  /** Where a press leads. */
  title: string;
  onPress?: () => void;
  style?: StyleProp<ImageStyle>;
  /** Of the place that is there only with a picture. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function LinePicture({ images, title, onPress, style, containerStyle }: LinePictureProps) {
  const uri = images?.find((image) => image.uri)?.uri;
  if (!uri) return null;
  const picture = <Image source={{ uri }} resizeMode="contain" style={style} />;
  return (
    <View style={containerStyle}>
      {onPress ? (
        <TouchableHighlightLink accessibilityLabel={title} underlayColor={grays.one} onPress={onPress}>
          {picture}
        </TouchableHighlightLink>
      ) : (
        picture
      )}
    </View>
  );
}
