import type { CommerceOptionValue } from '@framework/commerce/records';
import { lookAtBag } from '@src/store/cart/thunks';
import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { type ComponentProps, useEffect } from 'react';
import { SizeSelectorModal } from './SizeSelectorModal';

type SizeQuestion = Pick<
  ComponentProps<typeof SizeSelectorModal>,
  'sizes' | 'selectedSize' | 'allowPickOOS' | 'title'
>;

/** Asks for a size. Closing it rejects. */
export const SizeSheet = makeSheet<SizeQuestion, CommerceOptionValue>(({ resolve, reject, ...question }) => {
  // Mostly, the size goes straight into the bag.
  useEffect(lookAtBag, []);
  return <SizeSelectorModal visible {...question} onSelectSize={resolve} onClose={reject} />;
});
