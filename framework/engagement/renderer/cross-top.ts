/** Where the cross of a story stands that comes over its card, in points below the top of the screen. */
export const CROSS_TOP: number = 44;
