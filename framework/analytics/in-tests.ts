import { type ContextData, registerAdobeSdk } from '@platform/adobe-core';

export const details = {
  userAgent: 'Solvane/1.2',
  osType: 'ios',
  osVersion: 18,
  appName: Promise.resolve('Solvane'),
  appId: 'com.solvane.app',
  appVersion: '1.2.14',
};

/** Stands for Adobe's SDK, which no build of this app has, and keeps the hits that it is told. */
export function playAdobeSdk() {
  const calls: unknown[][] = [];
  const call =
    (name: string) =>
    (...args: Array<string | ContextData | undefined>) =>
      void calls.push([name, ...args.filter((arg) => arg !== undefined)]);
  const extension = (name: string) => ({ registerExtension: call(name) });
  registerAdobeSdk({
    ACPCore: {
      setLogLevel: () => call('setLogLevel')(),
      configureWithAppId: call('configureWithAppId'),
      lifecycleStart: call('lifecycleStart'),
      start: async () => call('start')(),
      trackAction: call('trackAction'),
      trackState: call('trackState'),
    },
    ACPMobileLogLevel: { DEBUG: 'debug' },
    ACPLifecycle: extension('lifecycle'),
    ACPIdentity: extension('identity'),
    ACPSignal: extension('signal'),
    ACPAnalytics: extension('analytics'),
  });
  return {
    /** What came since the last look. */
    take: () => calls.splice(0),
  };
}
