/** How the over-the-air update service knows an app: its name there, and the lane that this build was made for. */
export interface ReleaseConfig {
  name: string;
  deploymentKey: string;
}

/** Which secure items of the device are an app's own. */
export interface SecureItemOptions {
  keychainService: string;
}

/** What the apps that show the developer menu do in different ways. The menu itself is the same in all of them. */
export interface DevMenuHost {
  /** Whether the stored text of "Keep Last Page" means that it is on. */
  isPageKept: (stored: string | null) => boolean;
  /** Stored in place of "true" when it is switched off. */
  pageNotKept: string;
  /** Which secure items the inspector clears. It lists the app's own, and without this clears them. */
  clearedItems?: SecureItemOptions;
  /** With it, the menu offers the app's releases. */
  codepush?: ReleaseConfig;
  hide: () => void;
  close: () => void;
  /** Behind the reload button, and after another environment was chosen. */
  restart: () => void;
}
