import type { BlockProps } from '@framework/engagement/blocks/props';
import { InjectionToken } from '@framework/injector';
import type { ComponentType } from 'react';

export interface BravixContentProps extends BlockProps {
  /** The screen, and the app in the builder that it belongs to. */
  options?: { screenId?: string; appId?: string };
}

/** Fetches what draws a screen of the hosted builder. The builder provides it: it knows the feed, not the other way round. */
export const BRAVIX_CONTENT_TOKEN = new InjectionToken<() => Promise<ComponentType<BravixContentProps>>>(
  'BRAVIX_CONTENT_TOKEN',
);
