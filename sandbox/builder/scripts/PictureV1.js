/**
 * Draws a picture as wide as its place, square unless told otherwise; the given style comes last
 * and wins.
 */
const { React, native } = globalThis.tessel;

globalThis.import = ({ source, description, ratio = 1, style }) =>
  React.createElement(native.FastImage, {
    source,
    accessibilityLabel: description,
    contentFit: 'cover',
    style: [{ aspectRatio: ratio, width: '100%' }, style],
  });
