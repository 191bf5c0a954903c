/*
 * Draws the top bar with a back arrow, the title and a small icon that anchors a tooltip. The
 * tooltip gets its words twice from TooltipContent: laid out for the eye, and as one plain string
 * in the text prop.
 */
import { TOOLTIP_DURATION } from '@src/common/constants';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ScreenBackArrow } from '@src/widgets/frame/ScreenBackArrow';
import { TitleText } from '@src/widgets/frame/TitleText';
import { Icon } from '@src/widgets/Icon';
import { TooltipAnchor } from '@src/widgets/tooltips/TooltipAnchor';
import { StyleSheet, View } from 'react-native';
import { explanation, TooltipContent } from './TooltipContent';

/** The bar of the screen, whose title explains itself. */
export function Header() {
  // explanation is called on each render and not once for the module, so its text is looked up
  // again whenever the bar is drawn.
  return (
    <HeaderRow style={styles.bar} left={<ScreenBackArrow />}>
      <View style={styles.title}>
        <TitleText>{TLi18n.string(keys.screenTitles.mixNMatch)}</TitleText>
        <TooltipAnchor
          aria-label={TLi18n.string(keys.mixNMatch.tooltip.title)}
          text={explanation()}
          content={<TooltipContent />}
          timeout={TOOLTIP_DURATION}
          positionX="right"
          positionY="top"
          width={244}
          tooltipStyle={styles.tooltip}
          tooltipArrowContainerStyle={styles.arrow}
        >
          <Icon icon="tooltip" size={14} />
        </TooltipAnchor>
      </View>
    </HeaderRow>
  );
}

/**
 * The two 50s belong together: the tooltip is moved 50 to the right and the arrow's container is
 * padded by 50 on that side. Change one with the other.
 */
const styles = StyleSheet.create({
  // The tooltip lies over what follows.
  bar: { borderBottomColor: palette.separatorPrimary, zIndex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tooltip: { left: 'auto', right: -50, minHeight: 202, padding: 20 },
  arrow: { paddingRight: 50 },
});
