import { developmentHost } from './development-host';

/** Whether nobody on the way can read or change what comes from there. The developer's own machine counts as well. */
export const isSecureAddress = (url: string): boolean =>
  url.startsWith('https://') || url.startsWith(`${developmentHost}/`);

/** The whole address, if it is secure. A path alone lies on the host that the app comes from. */
export function toSecureAddress(url: string): string | undefined {
  const isPath = url.startsWith('/') && !url.startsWith('//');
  const address = isPath ? developmentHost + url : url.replace(/^\/\//, 'https://');
  return isSecureAddress(address) ? address : undefined;
}
