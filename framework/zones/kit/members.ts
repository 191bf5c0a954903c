export { Carousel } from './Carousel';
export { SerializableAccordion } from './SerializableAccordion';
export { SerializableButton } from './SerializableButton';
export { SerializableReviewIndicator } from './SerializableReviewIndicator';
export { SerializableToggleButton } from './SerializableToggleButton';
