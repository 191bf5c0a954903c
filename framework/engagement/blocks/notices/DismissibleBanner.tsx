import { CardContext, EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { BlocksBox, type BoxProps } from '@framework/engagement/blocks/layout/BlocksBox';
import { CloseButton } from '@framework/engagement/blocks/press/CloseButton';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useOwnLinkPress } from '@framework/engagement/blocks/press/use-press';
import { dismissBanner } from '@framework/engagement/events';
import { known } from '@framework/known';
import { getItem, setItem } from '@platform/storage';
import { memo, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface DismissibleBannerProps extends BoxProps {
  link?: string;
  /** Of the cross. */
  iconColor?: string;
}

/** Stays away once it was closed. Until that is known, there is nothing to see. */
export const DismissibleBanner = memo(function DismissibleBanner(props: DismissibleBannerProps) {
  const { id = '', link, tag, activeOpacity, iconColor } = props;
  const { name, contentType } = use(EngagementContext);
  const card = use(CardContext);
  const { isCounted } = useEdition();
  const press = useOwnLinkPress({ link, tag });
  const [isVisible, setVisible] = useState(false);
  const entry = `DismissibleBanner_${id}`;
  useEffect(() => {
    getItem(entry).then(
      (closed) => setVisible(closed === null),
      (error) => console.error('It is not known whether a banner was closed', error),
    );
  }, [entry]);

  const close = async () => {
    if (isCounted) {
      dismissBanner.emit(known({ title: name, value: link, bannerId: id, id: card.id, tag, contentType }));
    }
    try {
      await setItem(entry, 'true');
      setVisible(false);
    } catch (error) {
      console.error('A banner could not be closed', error);
    }
  };

  if (!isVisible) return null;
  return (
    <View>
      <PressArea holdsBlocks onPress={press} activeOpacity={activeOpacity}>
        <BlocksBox {...props} slotName="banner" />
      </PressArea>
      <CloseButton color={iconColor} size={60} style={styles.corner} onPress={close} />
    </View>
  );
});

const styles = StyleSheet.create({ corner: { position: 'absolute', top: -5, right: -5, zIndex: 10 } });
