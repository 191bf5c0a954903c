/*
 * Provides the cart facade as a hook on the app's own state, with the facade built once per
 * module.
 */
import { appLens } from '@framework/domains/machinery/domain-state';
import { useFacade } from '@framework/domains/machinery/hooks';
import { makeCartFacade } from './facade';
import type { CartInstanceState } from './records';

const facadeOf = makeCartFacade({ lens: appLens<CartInstanceState>('cart') });

export const useCart = () => useFacade(facadeOf);
