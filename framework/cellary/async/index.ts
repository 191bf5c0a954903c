// Published scripts get all of this under one name.
export { type AsyncAdaptor, createAsyncAdaptor } from './adaptor';
export * from './build';
export * from './builder';
export * from './record';
export * from './selectors';
