const fits = new Map<string, 'contain' | 'fill'>([
  ['contain', 'contain'],
  ['stretch', 'fill'],
]);

/** How a film fills its place, told in the way that pictures are. */
export const fitOf = (resizeMode = 'cover') => fits.get(resizeMode) ?? 'cover';
