import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { useOpen } from '@src/widgets/frame/use-open';
import { useState } from 'react';
import { DeletionForm } from './DeletionForm';
import { DeletionPage } from './DeletionPage';

const { deleteAccount, button } = keys;

/** Deletes the customer's account, and says so. */
export function AccountDelete() {
  const open = useOpen();
  const [isCompleted, setCompleted] = useState(false);
  if (!isCompleted) return <DeletionForm onDeleted={() => setCompleted(true)} />;
  return (
    <DeletionPage
      title={TLi18n.string(deleteAccount.deleteCompleteTitle)}
      description={TLi18n.string(deleteAccount.deleteCompleteDescription)}
    >
      <CTAButton text={TLi18n.string(button.done)} handleOnPress={() => open(accountPaths.root)} />
    </DeletionPage>
  );
}
