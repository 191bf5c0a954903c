import { type ImageStyle, StyleSheet } from 'react-native';

/**
 * Of a picture that lies under all else in its box. Phones take a share of the box without its padding, and a picture
 * that has no size at all keeps that of its file.
 */
export const fillingPicture: ImageStyle = { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' };
