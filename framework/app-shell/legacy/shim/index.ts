export { LegacyNavigator, LegacyNavigator as Navigator } from './legacy-navigator';
export { makeLegacyScreen } from './make-legacy-screen';
export { TLLegacyShim } from './tl-legacy-shim';
