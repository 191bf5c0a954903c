/*
 * Shows a box of blocks that can be pressed as a whole and closed with a cross. Visibility follows
 * the entries on the device, which are read after mounting and again when the id changes. Closing
 * first reports the event, then writes the entry, and hides the banner only when that has worked.
 */
import { CardContext, EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { BlocksBox, type BoxProps } from '@framework/engagement/blocks/layout/BlocksBox';
import { CloseButton } from '@framework/engagement/blocks/press/CloseButton';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useOwnLinkPress } from '@framework/engagement/blocks/press/use-press';
import { dismissBanner } from '@framework/engagement/events';
import { withoutUndefined } from '@framework/without-undefined';
import { memo, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeForGood, isClosed, readClosedBanners } from './closed-banners';

interface DismissibleBannerProps extends BoxProps {
  link?: string;
  /** Of the cross. */
  iconColor?: string;
}

/** Of the square that takes the touch, which goes on beyond the corner. */
const CROSS_SIZE = 60;
/**
 * Of the square's 60, 55 lie within the banner, and that is the least height given to a box that
 * names none.
 */
const CROSS_OFFSET = 5;

/** Stays away once it was closed. Until that is known, there is nothing to see. */
export const DismissibleBanner = memo(function DismissibleBanner(props: DismissibleBannerProps) {
  const { id = '', link, tag, activeOpacity, iconColor, containerStyle } = props;
  const { name, contentType } = use(EngagementContext);
  const card = use(CardContext);
  const { isCounted } = useEdition();
  const press = useOwnLinkPress({ link, tag });
  // The comparison with false matters: undefined means that the entries have not been read, and
  // must not count as open. If they are known already, an open banner is there from the first
  // render.
  const [isVisible, setVisible] = useState(isClosed(id) === false);
  useEffect(() => {
    readClosedBanners().then(
      () => setVisible(!isClosed(id)),
      (error) => console.error('It is not known whether a banner was closed', error),
    );
  }, [id]);

  const close = async () => {
    // Sent before the write, so a press whose write fails is reported too, and so is the next try.
    if (isCounted) {
      dismissBanner.emit(
        withoutUndefined({ title: name, value: link, bannerId: id, id: card.id, tag, contentType }),
      );
    }
    try {
      // Hiding has to wait for this. If the write fails, the banner stays and can be closed again,
      // instead of vanishing now and returning on the next visit.
      await closeForGood(id);
      setVisible(false);
    } catch (error) {
      console.error('A banner could not be closed', error);
    }
  };

  if (!isVisible) return null;
  // Spread before the banner's own style, so that a minHeight or justifyContent given there wins.
  const room = containerStyle?.height === undefined && styles.room;
  return (
    <View>
      <PressArea holdsBlocks onPress={press} activeOpacity={activeOpacity}>
        <BlocksBox {...props} containerStyle={{ ...room, ...containerStyle }} slotName="banner" />
      </PressArea>
      <CloseButton color={iconColor} size={CROSS_SIZE} style={styles.corner} onPress={close} />
    </View>
  );
});

const styles = StyleSheet.create({
  // Else what comes below would lie over the cross.
  room: { minHeight: CROSS_SIZE - CROSS_OFFSET, justifyContent: 'center' },
  corner: { position: 'absolute', top: -CROSS_OFFSET, right: -CROSS_OFFSET, zIndex: 10 },
});
