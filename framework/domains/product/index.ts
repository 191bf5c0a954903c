export * from './adaptors';
export * from './commands';
export * from './effects';
export * from './facade';
export * from './hooks';
export * from './records';
export * from './reducers';
export * from './state';
