import { fillingPicture } from '@framework/components/filling-picture';
import { useLinkPress } from '@framework/zones/links/use-press';
import { PressView } from '@framework/zones/PressView';
import { Image, type ImageProps, type ImageURISource, StyleSheet, type ViewStyle } from 'react-native';

interface LinkedImageProps extends Omit<ImageProps, 'source'> {
  source: ImageURISource;
  href: string;
}

/** The link has the place, the size and the edges of the picture, which fills it. */
export function LinkedImage({ source, href, style, accessibilityLabel, ...image }: LinkedImageProps) {
  const { resizeMode, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <PressView
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      onPress={useLinkPress({ href })}
      style={[{ width: source.width, height: source.height }, styles.link, box as ViewStyle]}
    >
      <Image resizeMode={resizeMode} {...image} source={source} style={styles.picture} />
    </PressView>
  );
}

const styles = StyleSheet.create({
  link: { overflow: 'hidden' },
  picture: fillingPicture,
});
