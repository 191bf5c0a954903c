/*
 * Draws a button that follows a link. The press handler made from the link's target also decides
 * whether the button is enabled, and the exported component adds styles by media query, data in
 * the title and address, and conditions.
 */
import { pipe } from '@framework/cellary/functions';
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { type LinkTarget, useLinkPress } from '@framework/zones/links/use-press';

type SerializableButtonProps = Omit<ButtonProps, 'onPress'> & LinkTarget;

/** A link that looks like a button. */
function BaseSerializableButton({ href, openInNewTab, linkingMethods, ...button }: SerializableButtonProps) {
  const onPress = useLinkPress({ href, openInNewTab, linkingMethods });
  // The order matters: a document's own `disabled` or role overrides the ones before it, but
  // nothing overrides `onPress`.
  return <Button accessibilityRole="link" disabled={!onPress} {...button} onPress={onPress} />;
}

export const SerializableButton = pipe(
  BaseSerializableButton,
  withMediaQuery,
  withDataText('title', 'href'),
  withConditional(),
);
