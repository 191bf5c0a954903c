/** Reaches what only the elements of a web page have. On phones there is nothing to reach. */
export const elementRef = (_change: (element: HTMLElement) => void): ((view: unknown) => void) | undefined =>
  undefined;
