import { useModals } from '@framework/app-shell/modals';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { type FoundAddress, loqate } from '@src/data/loqate';
import { keys, TLi18n } from '@src/i18n';
import { isSameArea } from '@src/widgets/forms/postal-codes';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useRef } from 'react';
import { EditHalfModal } from './EditHalfModal';
import type { EnteredAddress } from './use-address-form';

const texts = keys.addressBookComponent;

/** What the lookup takes the address for. Nothing when it doesn't know it or can't be asked. */
async function findSuggestion({ address1, countryCode }: EnteredAddress): Promise<FoundAddress | undefined> {
  try {
    const [match] = await loqate.search(address1, countryCode);
    const found = match && (await loqate.retrieve(match.id));
    return found?.address1 ? found : undefined;
  } catch (error) {
    logError(error);
    return undefined;
  }
}

/** Gives the step that compares an address with what the lookup knows. Nothing when the shopper turns back. */
export function useVerification() {
  const { showModal } = useModals();
  const { isOpen } = useOwnScreen();
  /** Once preferred, the shopper's own words stay chosen. */
  const prefersOriginal = useRef(false);

  return async (entered: EnteredAddress): Promise<EnteredAddress | undefined> => {
    const found = await whileBusy(findSuggestion(entered));
    if (!isOpen()) return undefined;
    const original = { title: TLi18n.string(texts.originalAddress), address: entered };
    const suggested = found && { title: TLi18n.string(texts.suggestedAddress), address: found };
    // A street of this name may be in many places.
    const isLikely = isSameArea(found?.postalCode, entered.postalCode);
    const chosen = await showModal(EditHalfModal, {
      candidates: suggested ? [original, suggested] : [original],
      selected: suggested && isLikely && !prefersOriginal.current ? suggested : original,
      onSelect: (candidate) => {
        prefersOriginal.current = candidate === original;
      },
    }).catch(noop);
    // A suggestion without a second line leaves the entered one: it may be the number of a flat.
    return chosen ? { ...entered, ...chosen.address } : undefined;
  };
}
