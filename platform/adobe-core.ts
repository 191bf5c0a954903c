export type ContextData = Record<string, unknown>;

type Track = (name: string, contextData?: ContextData) => void;

/** How hits are told: what the shopper did, or what they saw. */
export interface AdobeTracking {
  trackAction: Track;
  trackState: Track;
}

interface AdobeExtension {
  registerExtension(): void;
}

/** What is called of Adobe's mobile SDK, under the SDK's own names. */
export interface AdobeSdk {
  ACPCore: AdobeTracking & {
    setLogLevel(level: unknown): void;
    configureWithAppId(appId: string): void;
    lifecycleStart(contextData?: ContextData): void;
    start(): Promise<unknown>;
  };
  ACPMobileLogLevel: { DEBUG: unknown };
  ACPLifecycle: AdobeExtension;
  ACPIdentity: AdobeExtension;
  ACPSignal: AdobeExtension;
  ACPAnalytics: AdobeExtension;
}

let registered: AdobeSdk | undefined;

/** The SDK has native parts, which an app without it needn't carry. One that uses it registers it at its start. */
export function registerAdobeSdk(sdk: AdobeSdk): void {
  registered = sdk;
}

export function getAdobeSdk(): AdobeSdk {
  if (!registered) throw new Error('Adobe Analytics needs its SDK: pass it to registerAdobeSdk first');
  return registered;
}
