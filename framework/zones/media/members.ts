export { SerializableVideoBlock } from './SerializableVideoBlock';
export { SerializableWebView } from './SerializableWebView';
