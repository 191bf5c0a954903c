import { bindProps } from '@framework/components/bind-props';
import type { Block } from '@framework/engagement/blocks/nesting/nested';
import type { ComponentType } from 'react';
import { EngagementComp } from './EngagementComp';
import type { ScreenKit, ScreenProps } from './screen';

export interface RendererOptions extends Omit<ScreenKit, 'allBlocks'> {
  /** Blocks of the app's own, by the keys of those that they replace or add. They never stand inside another one. */
  components?: Record<string, Block>;
}

/** The screens of a kit, which draw whatever content they are given. */
export function createRenderer({ components = {}, ...kit }: RendererOptions): ComponentType<ScreenProps> {
  const allBlocks = new Map([...kit.blocks, ...Object.entries(components)]);
  return bindProps(EngagementComp, { kit: { ...kit, allBlocks } });
}
