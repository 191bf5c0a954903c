/**
 * The style sheets of the kit by name, for whoever takes over a component's look without drawing it. Each is the
 * very sheet that its component applies.
 */
export { CategoryBoxStyles } from '../commerce-widgets/CategoryBox';
export { CategoryLineStyles } from '../commerce-widgets/CategoryLine';
export { ProductItemStyles } from '../commerce-widgets/ProductItem';
export { ReviewIndicatorStyles } from '../commerce-widgets/ReviewIndicator';
export { ReviewItemStyles } from '../commerce-widgets/ReviewItem';
export { ReviewsSummaryStyles } from '../commerce-widgets/ReviewsSummary';
export { SearchBarStyles } from '../commerce-widgets/SearchBar';
export { SearchScreenStyles } from '../commerce-widgets/SearchScreenStyles';
export { ButtonStyles } from './Button';
export { MoreTextStyles } from './MoreText';
export { StepperStyles } from './Stepper';
export { SwatchesStyles } from './Swatch';
export { border, color, grays, padding, palette, types, weights } from './theme';
