import type { SamePort } from '@platform/port';
import { useLayer } from './layers';
import { useIsInView } from './ScreenHost';

export type Port = SamePort<typeof import('./step-back'), typeof import('./step-back.web')>;

/** So do the browser's way back and Escape. */
export function useStepBack(goBack: (() => void) | undefined) {
  useLayer(useIsInView() && goBack !== undefined, () => goBack?.(), true);
}
