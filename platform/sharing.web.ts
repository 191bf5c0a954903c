import type { SamePort } from './port';
import type { ShareContent, ShareOutcome } from './sharing';

export type Port = SamePort<typeof import('./sharing'), typeof import('./sharing.web')>;

/** Without a share sheet the link is copied; a text alone can't be shared then. */
export async function share({ message, url, title }: ShareContent): Promise<ShareOutcome> {
  // An empty link would be taken for the page's own.
  const content = { text: message, url: url || undefined, title };
  if (navigator.canShare?.(content)) {
    try {
      await navigator.share(content);
      return 'shared';
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
      throw error;
    }
  }
  if (!url) throw new Error('Share is not supported in this browser');
  try {
    await navigator.clipboard.writeText(url);
    return 'copied';
  } catch (cause) {
    // It was refused, or the page isn't a secure one, which has no clipboard.
    throw new Error('The link could not be copied', { cause });
  }
}
