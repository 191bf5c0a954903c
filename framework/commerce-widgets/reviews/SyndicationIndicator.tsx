import type { Review } from '@framework/commerce/records';
import { useEdition } from '@framework/components/edition';
import { usePictureSize } from '@framework/components/use-picture-size';
import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface SyndicationIndicatorProps {
  syndicationSource: NonNullable<Review['syndicationSource']>;
  rowStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Names the site that a review comes from, with its logo. */
export const SyndicationIndicator = memo(function SyndicationIndicator({
  syndicationSource: { Name, LogoImageUrl },
  rowStyle,
  labelStyle,
}: SyndicationIndicatorProps) {
  const { i18n, keys } = useEdition();
  const size = usePictureSize({ uri: LogoImageUrl });
  return (
    <View style={[styles.row, rowStyle]}>
      <Image
        source={{ uri: LogoImageUrl }}
        accessibilityLabel={`${Name} logo`}
        style={[styles.logo, size && { width: size.width, aspectRatio: size.width / size.height }]}
      />
      <Text style={labelStyle}>{i18n.string(keys.tessel.reviews.syndicatedLabel, { site: Name })}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 20 },
  logo: { maxWidth: '100%', marginRight: 6 },
});
