import type { PropsWithChildren } from 'react';

/** The content of a story, with nothing around it. */
export const Story = ({ children }: PropsWithChildren) => children;
