import { Fragment, type PropsWithChildren, type ReactNode } from 'react';

/** Around the content of a modal screen, for those in it who wait until it stands. */
export const Arrival: (props: PropsWithChildren) => ReactNode = Fragment;

/** Whether a layer can be opened over the enclosing screen: some systems refuse it while the screen is on its way. */
export const useHasArrived = (): boolean => true;
