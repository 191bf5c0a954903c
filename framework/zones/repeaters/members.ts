export { SerializableRepeater } from './SerializableRepeater';
