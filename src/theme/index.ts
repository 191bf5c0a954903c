/** The app's look. */
export * from './fonts';
export * from './images';
export { default as palette } from './palette';
export * from './sizes';
export * from './styles';
