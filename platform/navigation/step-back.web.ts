import type { SamePort } from '@platform/port';
import { useLayer } from './layers';
import { useIsInView } from './ScreenHost';

export type Port = SamePort<typeof import('./step-back'), typeof import('./step-back.web')>;

/** So do the browser's way back and Escape. A step is gone at once, and the one before it may lead back, too. */
export const useStepBack = (goBack: (() => void) | undefined) =>
  useLayer(useIsInView() && goBack !== undefined, () => goBack?.(), 0);
