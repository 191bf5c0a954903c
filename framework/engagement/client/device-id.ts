import { getItem, setItem } from '@platform/storage';

const KEY = 'ENGAGEMENT_DEVICE_ID';

/** Names this installation of the app, and nobody who uses it. One that can't keep a name has a new one each time. */
export async function getDeviceId(): Promise<string> {
  const known = await getItem(KEY).catch(() => null);
  if (known) return known;
  const id = crypto.randomUUID();
  await setItem(KEY, id).catch(() => {});
  return id;
}
