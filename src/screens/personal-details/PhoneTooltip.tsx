/*
 * Shows the explanation for the phone field in a floating box, with a link to the privacy policy,
 * and has the same words announced when it opens. The parent holds the open state and passes it as
 * `show`.
 */
import { useAnnouncement } from '@framework/components/use-announcement';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { useOpen } from '@src/widgets/frame/use-open';
import { Tooltip } from '@src/widgets/tooltips/Tooltip';
import { StyleSheet } from 'react-native';

const { phoneToolTip, privacyPolicyLink } = keys.personalDetails;

/** Says below the field what the shop does with a phone number. */
export function PhoneTooltip({ show }: { show: boolean }) {
  const open = useOpen();
  const explanation = TLi18n.string(phoneToolTip);
  // Called on every render, as hooks must be; undefined while the box is hidden means there is
  // nothing to announce.
  useAnnouncement(show ? explanation : undefined);
  return (
    <Tooltip show={show} positionX="right" positionY="top" style={styles.tooltip}>
      <BrandText style={styles.text}>{explanation}</BrandText>
      <TextButton
        text={TLi18n.string(privacyPolicyLink)}
        style={styles.link}
        textStyle={[styles.text, styles.linkText]}
        onPress={() => open(`${accountPaths.help}/privacy-policy`)}
      />
    </Tooltip>
  );
}

/**
 * `text` is shared by explanation and link, so both keep one size; `linkText` adds only the bold
 * font.
 */
const styles = StyleSheet.create({
  tooltip: { top: 85, right: 4, width: 240, minHeight: 153, padding: 20 },
  text: { fontSize: 13, lineHeight: 20 },
  link: { alignSelf: 'flex-start', marginTop: 8 },
  linkText: { fontFamily: fonts.ghotamBold },
});
