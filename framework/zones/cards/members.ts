export { Carousel } from './Carousel';
export { SerializableButton } from './SerializableButton';
