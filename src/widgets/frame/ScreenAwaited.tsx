import { useHoldAppearance } from '@platform/navigation';
import { SuspenseView } from '@src/widgets/SuspenseView';

/** Stands for a screen until it is known what it shows. Its view is reported then, and not before. */
export function ScreenAwaited() {
  useHoldAppearance();
  return <SuspenseView loading />;
}
