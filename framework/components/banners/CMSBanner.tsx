import { TouchableOpacityLink } from '@framework/components/buttons/link-touchables';
import type { ContentInstance, SlotContent } from '@framework/content-management';
import { openUrl } from '@platform/links';
import { Component, type ReactNode } from 'react';
import { Image, type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';

export interface CMSBannerProps {
  cmsData?: SlotContent | null;
  style?: StyleProp<ViewStyle>;
  /** Of each picture. It is as wide as the banner if left out, and as high as its own form tells. */
  imageWidth?: number;
  imageHeight?: number;
  imageContainerStyle?: StyleProp<ViewStyle>;
  /** The title of the instance if left out. */
  getAccessibilityLabel?: (instance: ContentInstance) => string;
  /** Lets screen readers find the pictures that lead nowhere as well. */
  accessible?: boolean;
  /** Told of a press, which then opens no link. */
  onPress?: (instance: ContentInstance) => void;
}

/** What all banners have in common. Each kind extends it with how its instances are laid out. */
export class CMSBanner<Props extends CMSBannerProps = CMSBannerProps> extends Component<
  Props,
  { containerWidth: number }
> {
  static displayName = 'CMSBanner';

  override state = { containerWidth: 0 };

  handleOnLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.setState({ containerWidth: nativeEvent.layout.width });

  handlePress = (instance: ContentInstance) => () => {
    const { onPress } = this.props;
    if (onPress) return onPress(instance);
    const { Link = '' } = instance;
    openUrl(Link).catch(() => console.warn('Unable to open link', Link));
  };

  renderInstance = (instance: ContentInstance, key: number) => {
    const { imageContainerStyle, getAccessibilityLabel, accessible } = this.props;
    const { Link, Title, 'Retina-Image': picture = instance.Image } = instance;
    if (!picture) return null;
    const image = (
      <Image
        source={{ uri: picture.path }}
        resizeMode="contain"
        accessible={Boolean(Link) || accessible}
        accessibilityLabel={getAccessibilityLabel ? getAccessibilityLabel(instance) : Title}
        style={this.sizeOf(picture)}
      />
    );
    return (
      <View key={key} style={imageContainerStyle} onLayout={this.handleOnLayout}>
        {Link ? (
          <TouchableOpacityLink href={Link} onPress={this.handlePress(instance)}>
            {image}
          </TouchableOpacityLink>
        ) : (
          image
        )}
      </View>
    );
  };

  override render(): ReactNode {
    return null;
  }

  private sizeOf(picture: { width?: number; height?: number }) {
    const { containerWidth } = this.state;
    const { imageWidth, imageHeight } = this.props;
    const width = imageWidth || containerWidth;
    const ownHeight = picture.width && picture.height && (width * picture.height) / picture.width;
    return { width, height: imageHeight ?? (ownHeight || containerWidth) };
  }
}
