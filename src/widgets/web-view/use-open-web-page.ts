import { useOpen } from '@src/widgets/frame/use-open';

/** Opens a page of any host inside the app. Unlike with a link from outside, the app answers for the address. */
export function useOpenWebPage() {
  const open = useOpen();
  return (url: string) => open(`external?uri=${encodeURIComponent(url)}`, { isOwnLink: true });
}
