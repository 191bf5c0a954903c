import type { AsyncStatus } from '@framework/cellary/async';
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

interface Placed {
  slot?: string;
  /** What the builder draws the child from. */
  object?: { props?: { slot?: unknown } };
}

interface SlotOptions {
  /** Takes children that have no slot of their own, too. */
  allowUndefined?: boolean;
}

/** The elements among the children that a document places there. Without a slot, those that it places nowhere. */
export function getChildrenWithSlot(
  children: ReactNode,
  slot?: string,
  { allowUndefined = false }: SlotOptions = {},
): ReactElement[] {
  const belongs = ({ slot: own, object }: Placed) => {
    const drawnFrom = object?.props?.slot;
    if (slot === undefined) return own == null && drawnFrom == null;
    return own === slot || drawnFrom === slot || (allowUndefined && own == null);
  };
  return Children.toArray(children).filter(
    (child): child is ReactElement<Placed> => isValidElement<Placed>(child) && belongs(child.props),
  );
}

/** What is loaded stays on the screen while more comes. */
export const getChildrenWithLoadingState = (children: ReactNode, state: AsyncStatus): ReactElement[] =>
  getChildrenWithSlot(children, state === 'loading-more' ? 'success' : state);
