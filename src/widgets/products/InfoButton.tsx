/*
 * Draws a tappable row of an icon beside two lines of text. A press opens the row's path through
 * useOpen, so the row holds no state and needs no handler from its owner.
 */
import { fonts, type ImageName, palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { useOpen } from '@src/widgets/frame/use-open';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, Text, View } from 'react-native';

/**
 * Holds all that a row needs, so a list of these records can be spread straight into InfoButton.
 */
export interface InfoRow {
  title: string;
  /** Also the title of the page. */
  subTitle: string;
  /** The page's path on the storefront. */
  path: string;
  icon: ImageName;
}

/** Opens a page of the storefront that explains a service. */
export function InfoButton({ title, subTitle, path, icon }: InfoRow) {
  const open = useOpen();
  // The underlined second line goes along as the page's title, not the first line, so a new
  // wording of subTitle changes both places.
  const openPage = () => open('external', { uri: path, title: subTitle });
  return (
    <Touchable style={styles.row} onPress={openPage}>
      <Icon icon={icon} size={36} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subTitle}>{subTitle}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The icon's box is 44 wide around a picture of 36, and the texts may shrink, so a long line wraps
 * within the row and doesn't run out of it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    marginVertical: 6,
    marginHorizontal: 20,
    padding: 18,
    backgroundColor: palette.offWhite,
  },
  icon: { width: 44, marginRight: 18 },
  texts: { flexShrink: 1 },
  title: { color: palette.black, fontFamily: fonts.ghotamBlack, fontSize: 14, lineHeight: 20 },
  subTitle: {
    color: palette.black,
    fontFamily: fonts.ghotamMedium,
    fontSize: 13,
    lineHeight: 16,
    letterSpacing: 0.5,
    textDecorationLine: 'underline',
  },
});
