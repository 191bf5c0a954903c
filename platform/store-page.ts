import type { StoreIds } from './review-prompt';

export const storePage = ({ googlePackageName }: StoreIds): string =>
  googlePackageName && `https://play.google.com/store/apps/details?id=${googlePackageName}`;
