import { dismissModal, getTree } from './commands';
import { openModals } from './tree';

/** In a browser, Escape does for a modal what the back key does on a phone. */
window.addEventListener('keydown', (event) => {
  // A dialog or sheet on the modal has the key first.
  const isTaken = event.defaultPrevented || document.querySelector('dialog[open], [aria-modal=true]');
  const modal = openModals(getTree()).at(-1);
  if (event.key === 'Escape' && modal && !isTaken) void dismissModal(modal.id);
});
