/** A story that is pulled down further than this, in points, closes. */
export const PULL_TO_CLOSE: number = -40;
