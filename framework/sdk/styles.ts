/**
 * The style sheets of the kit by name, for whoever takes over a component's look without drawing it. Each is the
 * very sheet that its component applies.
 */
export { CategoryBoxStyles } from '@framework/commerce-widgets/category/CategoryBox';
export { CategoryLineStyles } from '@framework/commerce-widgets/category/CategoryLine';
export { ProductItemStyles } from '@framework/commerce-widgets/products/ProductItem';
export { ReviewIndicatorStyles } from '@framework/commerce-widgets/reviews/ReviewIndicator';
export { ReviewItemStyles } from '@framework/commerce-widgets/reviews/ReviewItem';
export { ReviewsSummaryStyles } from '@framework/commerce-widgets/reviews/ReviewsSummary';
export { SearchBarStyles } from '@framework/commerce-widgets/search/SearchBar';
export { SearchScreenStyles } from '@framework/commerce-widgets/search/SearchScreenStyles';
export { LocationItemStyles } from '@framework/commerce-widgets/stores/LocationItem';
export { ButtonStyles } from '@framework/components/buttons/Button';
export { FormFKStyles, FormStyles } from '@framework/components/forms/form-styles';
export { MoreTextStyles } from '@framework/components/MoreText';
export { SelectorStyles } from '@framework/components/selector/SelectorStyles';
export { StepperStyles } from '@framework/components/steppers/StepperView';
export { SwatchesStyles } from '@framework/components/swatches/Swatch';
export { border, color, grays, padding, palette, types, weights } from '@framework/components/theme';
