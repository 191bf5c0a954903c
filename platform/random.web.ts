// The navigation asks for this module before any other, in every app.
import './older-browsers.web';

function randomUUID(): string {
  const url = URL.createObjectURL(new Blob());
  URL.revokeObjectURL(url);
  return url.slice(-36);
}

// Browsers have all of it, but hide this one from pages that come unencrypted, as to a phone beside the developer's machine.
if (!crypto.randomUUID) Object.assign(crypto, { randomUUID });
