/** A view for one picture, which keeps it on the device. */
export { Image as FastImage } from 'expo-image';
