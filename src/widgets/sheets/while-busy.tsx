import { dismissOverlay, registerComponent, showOverlay } from '@platform/navigation';
import { SuspenseView } from '@src/widgets/SuspenseView';

const BUSY = 'BUSY';

registerComponent(BUSY, () => () => <SuspenseView loading />);

/** Holds the screen still under a spinner until the request has ended. */
export async function whileBusy<Value>(request: Promise<Value>): Promise<Value> {
  const id = crypto.randomUUID();
  await showOverlay({ name: BUSY, id, options: { layout: { componentBackgroundColor: 'transparent' } } });
  try {
    return await request;
  } finally {
    await dismissOverlay(id);
  }
}
