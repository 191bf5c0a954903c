/*
 * Makes Accordion usable in documents: its title is bound as text, and the condition is wrapped
 * around last.
 */
import { pipe } from '@framework/cellary/functions';
import { Accordion } from '@framework/components/Accordion';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';

export const SerializableAccordion = pipe(
  Accordion,
  withMediaQuery,
  withDataText('title'),
  withConditional(),
);
