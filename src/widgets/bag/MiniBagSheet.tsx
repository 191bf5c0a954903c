import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { type ComponentProps, useEffect } from 'react';
import { MiniCartModal } from './MiniCartModal';

interface MiniBagInput extends Pick<ComponentProps<typeof MiniCartModal>, 'items' | 'promotions'> {
  /** Milliseconds after which it goes by itself. */
  duration: number;
}

/** Resolves when the shopper wants to see the bag. Closed in any other way, it rejects. */
export const MiniBagSheet = makeSheet<MiniBagInput, true>(({ duration, resolve, reject, ...content }) => {
  useEffect(() => {
    const timer = setTimeout(reject, duration);
    return () => clearTimeout(timer);
  }, [duration, reject]);
  return (
    <MiniCartModal visible {...content} handleViewBagPress={() => resolve(true)} handleCloseModal={reject} />
  );
});
