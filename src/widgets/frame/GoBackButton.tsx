import { memo } from 'react';
import { makeComponent } from './make-component';
import { ScreenBackArrow } from './ScreenBackArrow';

/** The back arrow as a button of the navigation's own top bar. */
export const GoBackButton = makeComponent(memo(ScreenBackArrow));
