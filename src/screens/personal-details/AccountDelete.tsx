/*
 * Leads through the deletion of an account in one screen: `progress` goes from 'open' to
 * 'deleting' as the form reports it, back to 'open' on a refusal, or on to 'deleted', which swaps
 * the form for the closing page.
 */
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { useOpen } from '@src/widgets/frame/use-open';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { useState } from 'react';
import { DeletionForm, type DeletionProgress } from './DeletionForm';
import { DeletionPage } from './DeletionPage';

const { deleteAccount, button } = keys;

/** Deletes the customer's account, and says so. */
export function AccountDelete() {
  const open = useOpen();
  // Kept above ForCustomer, so it outlasts the form if the guest view replaces that during the
  // request.
  const [progress, setProgress] = useState<DeletionProgress>('open');
  if (progress !== 'deleted') {
    return (
      // Who deletes their account is a guest before all of it is done.
      <ForCustomer guest={progress === 'deleting' ? <SuspenseView loading /> : undefined}>
        <DeletionForm onProgress={setProgress} />
      </ForCustomer>
    );
  }
  // Outside ForCustomer, because nobody is signed in any more.
  return (
    <DeletionPage
      title={TLi18n.string(deleteAccount.deleteCompleteTitle)}
      description={TLi18n.string(deleteAccount.deleteCompleteDescription)}
    >
      <CTAButton text={TLi18n.string(button.done)} handleOnPress={() => open(accountPaths.root)} />
    </DeletionPage>
  );
}
