/*
 * Shows the saved cards as a placeholder, a list or a failure with a retry. The fetch only signals
 * whether it is running; the cards themselves are taken from the store, so the list follows
 * changes made there by others.
 */
import { keys, TLi18n } from '@src/i18n';
import { accountSelectors } from '@src/store/account/selectors';
import { fetchSavedPayments } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';
import { useReading } from '@src/widgets/use-reading';
import { useSelector } from 'react-redux';
import { CardList } from './CardList';
import { SavedPaymentGhost } from './SavedPaymentGhost';

/** The customer's saved cards, in whatever state they are. */
export function AccountPayment() {
  const { dispatch } = useAppStore();
  const { isReading, read } = useReading(() => fetchSavedPayments(dispatch));
  const isLoading = useSelector(accountSelectors.isLoading);
  // Undefined means that no cards are known, which counts as a failure once reading is over. An
  // empty array is truthy, so a customer without cards gets the list and not the failure.
  const payments = useSelector(accountSelectors.value)?.paymentInstruments;
  // Whatever else is read of the account, cards that are known don't vanish under the finger.
  if (isReading || (isLoading && !payments)) {
    return (
      <ScreenWrapper needInSafeArea>
        <SavedPaymentGhost />
      </ScreenWrapper>
    );
  }
  // Scrolls only with a list; the failure gets a fixed page.
  return (
    <ScreenWrapper
      needInSafeArea
      scroll={payments !== undefined}
      fixedComponentTop={<TopBar>{TLi18n.string(keys.screenTitles.paymentMethods)}</TopBar>}
    >
      {payments ? <CardList payments={payments} /> : <ScreenFailure retry={read} />}
    </ScreenWrapper>
  );
}
