const places = {
  left: 'flex-start',
  top: 'flex-start',
  center: 'center',
  right: 'flex-end',
  bottom: 'flex-end',
} as const;

/** Where an editor has put something, in the words of a style. */
export const mapAlignment = (name?: string) => places[name as keyof typeof places];
