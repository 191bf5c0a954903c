export { SerializableText } from './SerializableText';
export { SerializableView } from './SerializableView';
