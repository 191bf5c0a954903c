/** The app's look, for its screens. */
export * from './CustomCloseText';
export * from './fonts';
export * from './form-options';
export * from './GoBackButton';
export * from './Icon';
export * from './images';
export * from './navigation';
export { default as palette } from './palette';
export * from './places';
export * from './screen-effects';
export * from './sizes';
export * from './styles';
export * from './title-component';
export * from './toast';
export * from './top-bar-buttons';
export * from './top-bars';
export * from './wishlist-share-url';
