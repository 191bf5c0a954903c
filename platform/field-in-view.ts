import type { ComponentRef, RefObject } from 'react';
import type { ScrollView } from 'react-native';

export type Scroller = RefObject<ComponentRef<typeof ScrollView> | null>;

/** Keeps the field in view that is filled in, when the keyboard takes room. Android and browsers do so by themselves. */
export const useFieldInView = (_scroller: Scroller, _keyboardRoom: number): void => {};
