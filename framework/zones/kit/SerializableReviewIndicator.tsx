/*
 * Makes ReviewIndicator usable in documents, drawn in the builder's edition, with value and base
 * bound as numbers and the condition wrapped around last, outside the other bindings.
 */
import { pipe } from '@framework/cellary/functions';
import { ReviewIndicator } from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { withConditional, withDataNumber } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';

export const SerializableReviewIndicator = pipe(
  inEdition(builderEdition, ReviewIndicator),
  withMediaQuery,
  withDataNumber('value', 'base'),
  withConditional(),
);
