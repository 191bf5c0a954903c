import { carryOverProgress } from '@framework/adapters/commerce-cloud/carry-over';
import { removeToken, sessionStorage } from '@framework/adapters/commerce-cloud/session-storage';
import { clearAll } from '@platform/cookies';
import { logOut } from '@platform/social-sdk';
import { logError } from '@src/common/log-error';

const EMAIL = 'email-ecommerce';
const PASSWORD = 'password-ecommerce';
const FACEBOOK = 'facebook-access-token';
const INSTAGRAM = 'instagram-access-token';

/** The customer stays signed in by these when the session has ended. */
export async function setEmailPassword(email: string, password: string): Promise<void> {
  try {
    await sessionStorage.set(EMAIL, email);
    await sessionStorage.set(PASSWORD, password);
  } catch (error) {
    logError(error);
  }
}

const read = (key: string) =>
  sessionStorage.get(key).catch((error) => {
    logError(error);
    return undefined;
  });

export async function getEmailPassword(): Promise<{ email: string; password: string } | undefined> {
  const email = await read(EMAIL);
  const password = await read(PASSWORD);
  return email && password ? { email, password } : undefined;
}

/** Leaves nothing of a customer but the session, which may be the next shopper's by now. */
export async function removeCredentials(): Promise<void> {
  for (const key of [EMAIL, PASSWORD, INSTAGRAM, FACEBOOK]) await sessionStorage.remove(key);
  // It keeps a token of its own, which would show the next shopper this one's photos.
  logOut();
}

/** Leaves nothing on the device by which the shopper could be signed in again. */
export async function removeEmailPassword(): Promise<void> {
  await removeCredentials();
  await removeToken();
  await carryOverProgress.remove();
  await clearAll();
}

export const setFacebookCredToken = (token: string) => sessionStorage.set(FACEBOOK, token).catch(logError);
export const setInstagramAccessToken = (token: string) =>
  sessionStorage.set(INSTAGRAM, token).catch(logError);
export const getFacebookAccessToken = async () => (await read(FACEBOOK)) ?? '';
export const getInstagramAccessToken = async () => (await read(INSTAGRAM)) ?? '';
