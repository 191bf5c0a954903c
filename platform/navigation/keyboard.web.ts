import { dismissModal, getTree } from './commands';
import { openModals } from './tree';

/** Escape does for a modal what the back key does on a phone. */
function leaveModal() {
  // A dialog or sheet on the modal takes the key for itself.
  const isTaken = document.querySelector('dialog[open], [aria-modal=true]');
  const modal = openModals(getTree()).at(-1);
  if (modal && !isTaken) void dismissModal(modal.id);
}

/** The toolkit leaves Enter on a link to the browser, which presses real anchors only. */
function followLink({ target }: KeyboardEvent) {
  if (target instanceof HTMLElement && target.role === 'link' && target.tagName !== 'A') target.click();
}

// On the way down, because the toolkit keeps the keys that it knows from coming up again.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Enter') followLink(event);
    if (event.key === 'Escape') leaveModal();
  },
  { capture: true },
);
