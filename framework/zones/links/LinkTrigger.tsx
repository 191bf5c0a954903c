/*
 * Draws links as a PressView whose press comes from useLinkPress, then wraps them with media
 * queries, a text binding for href and a condition.
 */
import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { PressView, type PressViewProps } from './PressView';
import { type LinkTarget, useLinkPress } from './use-press';

type LinkTriggerProps = Omit<PressViewProps, 'onPress'> & LinkTarget;

/**
 * The three link properties go to the hook and are kept from the view.
 */
const BaseLinkTrigger = ({ href, openInNewTab, linkingMethods, ...view }: LinkTriggerProps) => (
  <PressView
    accessibilityRole="link"
    {...view}
    onPress={useLinkPress({ href, openInNewTab, linkingMethods })}
  />
);

/**
 * The 0.2 stands before the spread, so a given activeOpacity replaces it.
 */
const BaseLinkOpacityTrigger = (props: LinkTriggerProps) => (
  <BaseLinkTrigger activeOpacity={0.2} {...props} />
);

export const LinkTrigger = pipe(BaseLinkTrigger, withMediaQuery, withDataText('href'), withConditional());

/** Fades while it is pressed. */
export const LinkOpacityTrigger = pipe(
  BaseLinkOpacityTrigger,
  withMediaQuery,
  withDataText('href'),
  withConditional(),
);
