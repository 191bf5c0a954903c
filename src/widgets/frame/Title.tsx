import { isAndroid } from '@src/common/platform-flags';
import { fonts } from '@src/theme/fonts';
import palette from '@src/theme/palette';
import { StyleSheet, Text, View } from 'react-native';

interface TitleProps {
  title?: unknown;
  center?: boolean;
}

/** A top bar's title as a component; anything but a text draws nothing. */
export function Title({ title, center }: TitleProps) {
  if (typeof title !== 'string') return null;
  return (
    <View style={[styles.container, center && styles.center]}>
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    backgroundColor: palette.systemBackgroundPrimary,
    position: isAndroid ? 'absolute' : undefined,
  },
  center: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: {
    color: palette.textPrimary,
    fontFamily: fonts.ghotamBold,
    fontSize: 15,
    letterSpacing: 2,
    lineHeight: 18,
    textTransform: 'uppercase',
  },
});
