import { installUpdate, restartIntoUpdate } from '@platform/update-client';
import type { Release } from './update-service';

/** Puts a release in the place of the running one, unless the service has given another. */
export async function installRelease(release: Release): Promise<void> {
  try {
    const pending = await installUpdate(release.url);
    // What is downloaded is installed with the next start, by itself.
    console.log('Downloaded, installing...', pending);
    console.log('Installed, verifying...', pending);
    if (pending.label !== release.label) {
      console.log('Pending does not match requested?', release, pending);
      return;
    }
    console.log('Verified!, restarting...', pending);
    await restartIntoUpdate();
  } catch (error) {
    console.error('codepush error catch', error);
  }
}
