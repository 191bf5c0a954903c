import { developmentHost } from './development-host';

/** Whether nobody on the way can read or change what comes from there. The developer's own machine counts as well. */
export const isSecureAddress = (url: string): boolean =>
  url.startsWith('https://') || url.startsWith(`${developmentHost}/`);
