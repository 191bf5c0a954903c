import { useModals } from '@framework/app-shell/modals';
import type { CommerceOption, CommerceProduct } from '@framework/commerce/records';
import { findSelectedOptionValue } from '@src/common/products';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import type { Choice } from '@src/widgets/products/choice';
import { SizeSheet } from '@src/widgets/products/SizeSheet';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { OptionList } from './OptionList';

const texts = keys.mixNMatch;

/** One of the two pieces of an outfit, and what the shopper chooses of it. */
export function useOutfitPiece(name: 'top' | 'bottom', known: CommerceProduct) {
  const { showModal } = useModals();
  const fetched = useFetchProduct({ id: known.id, known });
  const { product = known, selectedVariant, sizeOptions, handleChangeOption } = fetched;
  const isSettled = selectedVariant?.available === true;
  return {
    ...fetched,
    name,
    product,
    /** Whether the chosen colour is there in the chosen size. */
    isSettled,
    /** Gives the variant to order, for which the shopper may have to choose a size first. */
    settle: async (): Promise<Choice | undefined> => {
      if (isSettled) return selectedVariant;
      if (!sizeOptions?.values.length) return undefined;
      const question = { sizes: sizeOptions.values, title: TLi18n.string(texts.sizeModalHeader[name]) };
      const size = await showModal(SizeSheet, question).catch(noop);
      return size ? handleChangeOption(sizeOptions)(size) : undefined;
    },
    /** Offers the values of the option. */
    choose: async (option: CommerceOption) => {
      const naming = { optionType: option.id, productDirection: name };
      const title = TLi18n.string(texts.selectOptionsText, naming);
      const chosen = findSelectedOptionValue(selectedVariant, option);
      const value = await showModal(OptionList, { title, option, chosen }).catch(noop);
      if (value) handleChangeOption(option)(value);
    },
  };
}

export type OutfitPiece = ReturnType<typeof useOutfitPiece>;
