// The vocabulary that every commerce source answers in, whatever shop platform is behind it.
export type * from './basket';
export type * from './catalogue';
export type * from './customer';
export type * from './listing';
export type * from './money';
export type * from './order';
export type * from './payment';
export type * from './reviews';
export type * from './store';
