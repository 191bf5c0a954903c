/** Content could otherwise name a script, or a file of the device. */
export const isWebPage = (address?: string): address is string => /^https?:/i.test(address ?? '');
