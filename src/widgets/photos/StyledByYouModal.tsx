import { makeModal } from '@framework/app-shell/modals';
import { useVisitKey } from '@framework/commerce/customer-changes';
import { StyledByYou } from './StyledByYou';

export const StyledByYouModal = makeModal(({ reject }) => (
  // It may have been opened while the last customer was still on their way out.
  <StyledByYou key={useVisitKey()} onClose={reject} />
));
