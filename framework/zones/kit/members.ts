export { SerializableAccordion } from './SerializableAccordion';
export { SerializableReviewIndicator } from './SerializableReviewIndicator';
export { SerializableToggleButton } from './SerializableToggleButton';
