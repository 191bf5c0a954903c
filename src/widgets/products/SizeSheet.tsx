import type { CommerceOptionValue } from '@framework/commerce/records';
import { makeSheet } from '@src/widgets/sheets/make-sheet';
import type { ComponentProps } from 'react';
import { SizeSelectorModal } from './SizeSelectorModal';

type SizeQuestion = Pick<
  ComponentProps<typeof SizeSelectorModal>,
  'sizes' | 'selectedSize' | 'allowPickOOS' | 'title'
>;

/** Asks for a size. Closing it rejects. */
export const SizeSheet = makeSheet<SizeQuestion, CommerceOptionValue>(({ resolve, reject, ...question }) => (
  <SizeSelectorModal visible {...question} onSelectSize={resolve} onClose={reject} />
));
