import { SuspenseView } from '@src/widgets/SuspenseView';

/** Stands in for a screen whose code is still on its way. */
export const ScreenLoading = () => <SuspenseView loading />;
