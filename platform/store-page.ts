export interface StoreIds {
  appleAppID: string;
  googlePackageName: string;
  /** Where to leave a review when the app is in no store. */
  fallbackPlatformURL: string;
}

export const storePage = ({ googlePackageName }: StoreIds): string =>
  googlePackageName && `https://play.google.com/store/apps/details?id=${googlePackageName}`;
