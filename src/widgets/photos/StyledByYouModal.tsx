import { makeModal } from '@framework/app-shell/modals';
import { StyledByYou } from './StyledByYou';

export const StyledByYouModal = makeModal(({ reject }) => <StyledByYou onClose={reject} />);
