import { type ComponentType, Fragment, type ReactNode } from 'react';

type Frame = ComponentType<{ children?: ReactNode }>;

let current: Frame = Fragment;

export const getFrame = () => current;

/** Draws the component around all screens, from the next root on. */
export const setFrame = (frame: Frame = Fragment) => {
  current = frame;
};
