/*
 * Binds the renderer to the builder's actions, blocks and edition and returns a screen component
 * that passes its props through. Only renderBackButton is adapted: hosts write it as a function of
 * the navigator, and the closure handed on takes no argument but supplies the navigator of the
 * screen's props.
 */
import type { EngagementValue } from '@framework/engagement/blocks/contexts';
import type { FeedProps } from '@framework/engagement/blocks/props';
import { createRenderer, type RendererOptions } from '@framework/engagement/renderer/create-renderer';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { ReactNode } from 'react';
import { actions } from './actions';
import { builderBlocks } from './blocks';
import { builderEdition } from './edition';

export interface BuilderScreenProps extends Omit<ScreenProps, 'renderBackButton'> {
  renderBackButton?: (navigator: EngagementValue['navigator']) => ReactNode;
}

/** The screens of the builder's package. */
export function withEngagement(api: FeedProps['api'], components?: RendererOptions['components']) {
  // Created once for each call of withEngagement and not while drawing: a new component type on
  // every render would make React mount the whole screen again and lose its state.
  const Renderer = createRenderer({
    api,
    components,
    actions,
    blocks: builderBlocks,
    edition: builderEdition,
  });
  // Without a renderBackButton, undefined is passed on rather than a function that would call
  // nothing.
  return ({ renderBackButton, ...screen }: BuilderScreenProps) => (
    <Renderer {...screen} renderBackButton={renderBackButton && (() => renderBackButton(screen.navigator))} />
  );
}
