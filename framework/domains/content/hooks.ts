/*
 * Gives components the content facade; it is built once at module level, so each render passes
 * `useFacade` the same function.
 */
import { appLens } from '@framework/domains/machinery/domain-state';
import { useFacade } from '@framework/domains/machinery/hooks';
import { makeContentFacade } from './facade';
import type { ContentInstanceState } from './records';

const facadeOf = makeContentFacade({ lens: appLens<ContentInstanceState>('content') });

export const useContent = () => useFacade(facadeOf);
