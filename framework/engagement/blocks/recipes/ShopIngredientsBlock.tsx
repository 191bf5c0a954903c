/*
 * Draws a button that opens a link to the products listed in the current story. The story and the
 * press handler come from EngagementContext, not from props. The link is put together by
 * shoppingLink on each render, and a press sends it off as a deep link.
 */
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { ButtonLabel, type ButtonLabelProps } from '@framework/engagement/blocks/texts/ButtonLabel';
import type { BlockAction } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { memo, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { shoppingLink } from './shopping-link';

interface ShopIngredientsProps extends BlockProps, ButtonLabelProps {
  buttonStyle?: ViewStyle;
  /** Its value is the start of the link. */
  actions?: BlockAction;
}

/** A button that leads to all products of the story's list. */
export const ShopIngredientsBlock = memo(function ShopIngredientsBlock(props: ShopIngredientsProps) {
  const { text, textStyle, icon, buttonStyle, containerStyle, actions, id, name } = props;
  const { handleAction, story } = use(EngagementContext);
  // With '/kit?' as the start and products 12 and 34 in the list, this gives '/kit?id=12&id=34'.
  // Without a story or a list, the start stays as it is.
  const value = shoppingLink(actions?.value ?? '', story);
  // The type is fixed here; of the record's actions, just the value is used.
  const press =
    handleAction && (() => handleAction(withoutUndefined({ type: 'deep-link', value, name, id })));
  return (
    <View style={[styles.box, containerStyle]}>
      <PressArea accessibilityRole="button" activeOpacity={1} style={buttonStyle} onPress={press}>
        <ButtonLabel
          text={text}
          textStyle={textStyle}
          icon={icon?.type === 'rightArrow' ? icon : undefined}
        />
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
