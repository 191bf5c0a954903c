/*
 * Draws a PressView whose press comes from useBackPress, wrapped with media queries and a
 * condition.
 */
import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { PressView, type PressViewProps } from './PressView';
import { type Linked, useBackPress } from './use-press';

/**
 * The role may be replaced by a property, but onPress stands after the spread and can't be.
 */
const BaseBackTrigger = ({ linkingMethods, ...view }: Omit<PressViewProps, 'onPress'> & Linked) => (
  <PressView accessibilityRole="button" {...view} onPress={useBackPress({ linkingMethods })} />
);

export const BackTrigger = pipe(BaseBackTrigger, withMediaQuery, withConditional());
