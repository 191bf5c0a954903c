import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import type { Binding } from '@framework/data-binding/bindings';
import { withBindings } from '@framework/data-binding/with-data';
import { withMediaQuery } from '@framework/responsive';
import type { FunctionComponent } from 'react';

/** The properties that a document may write as expressions, with the kind of value that each needs. */
export type PropBindings<Props> = { readonly [Name in keyof Props]?: Binding };

/**
 * Lets a component of the library take styles for window widths, expressions and conditions. As its `Base` it takes what
 * the document has there.
 */
export const asMember = <Props extends { style?: unknown }>(
  Base: FunctionComponent<Props>,
  bindings: PropBindings<Props>,
) =>
  Object.assign(
    pipe(Base, withMediaQuery, withBindings(new Map(Object.entries(bindings))), withConditional()),
    { Base },
  );
