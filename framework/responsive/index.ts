export { BreakpointProvider, type Breakpoints, maxWidth, minWidth } from './breakpoints';
export { ResponsiveImage, ResponsiveText, ResponsiveView, withMediaQuery } from './views';
