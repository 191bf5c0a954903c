import { APP_TOKEN } from '@framework/app-shell';
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import { Subscription } from '@framework/streams';
import { fetchScript } from './fetch-script';
import { runScript } from './run-script';

/**
 * Runs the scripts that an app's editors have for all of it, once. Pages and posts may need what these register. Nobody
 * else waits for it, or pays for it: in a browser the code that scripts can use is a fifth of what a visit loads.
 */
export const runFrameworks = loadOnce(async (): Promise<void> => {
  const service = getAppBuilder();
  // What scripts have registered goes with the app that they ran in.
  Injector.require(APP_TOKEN).addSubscription(new Subscription(LayoutBuilder.clear));
  // One may need what the one before it has brought.
  for (const link of await service.getFrameworkLinks()) {
    await runScript(await fetchScript(service.downloads, link, 'framework'));
  }
});
