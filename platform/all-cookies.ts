import type { DeviceCookie } from './cookies';

/** Every cookie that the device keeps for the app, where the system tells them. */
export const getAllCookies = async (): Promise<readonly DeviceCookie[] | undefined> => undefined;
