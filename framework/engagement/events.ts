import { Emitter } from '@platform/emitter';
import type { BlockAction } from './records';

/** What is told of the post that something has happened in. */
interface PostEvent extends Pick<BlockAction, 'id' | 'tag' | 'contentType' | 'postPosition' | 'position'> {
  title?: string;
}

/** A press has asked a screen for something. */
export const viewLink = new Emitter<PostEvent & Pick<BlockAction, 'type' | 'value'>>();

/** A post has opened its story. */
export const viewStory = new Emitter<PostEvent>();

/** A banner was closed for good; its link is the value. */
export const dismissBanner = new Emitter<PostEvent & { bannerId?: string; value?: string }>();

/** Another card of a screen with one at a time has come. */
export const swipeCard = new Emitter<PostEvent>();
