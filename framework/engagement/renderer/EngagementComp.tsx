/*
 * Merges the props of a screen with the defaults of its kit and shares the result in two ways:
 * through contexts, for blocks that look around themselves, and through the drawing, from which
 * records get their props. The frame then lays out the content below an optional header and bar of
 * tags. Actions of blocks come back through the context and pass one common delay before they run.
 */
import { EngagementContext, type EngagementValue } from '@framework/engagement/blocks/contexts';
import { EditionContext } from '@framework/engagement/blocks/edition';
import { BlocksContext } from '@framework/engagement/blocks/nesting/nested';
import { readContent } from '@framework/engagement/read-content';
import { type BlockAction, feedTypeOf } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { useMemo, useState } from 'react';
import { runAction } from './actions';
import type { Drawing } from './draw-record';
import { Frame } from './Frame';
import type { ScreenKit, ScreenProps } from './screen';
import { TagsNavigation } from './TagsNavigation';

/** Milliseconds. */
const SETTLING = 300;

/** Of presses that follow each other closely, only the last one counts. */
function newSettler() {
  // Kept in the closure, so that all calls share it. Taps at 0, 100 and 200 ms lead to a single
  // run at about 500 ms.
  let timer: ReturnType<typeof setTimeout>;
  return (run: () => void) => {
    clearTimeout(timer);
    timer = setTimeout(run, SETTLING);
  };
}

interface EngagementCompProps extends ScreenProps {
  kit: ScreenKit;
}

/** A screen of posts or of one story. */
export function EngagementComp({ kit, ...props }: EngagementCompProps) {
  const { edition, blocks, allBlocks, actions, api, bravixEnvironment, portalComponents, ...handlers } = kit;
  // Reads the content again only when another object is given, not on each render.
  const json = useMemo(() => readContent(props.json), [props.json]);
  // Later entries win: a prop replaces the kit's handler of the same name. Undefined props are
  // dropped first, as they would otherwise erase that handler.
  const screen: ScreenProps = { ...handlers, ...withoutUndefined(props), json };
  const { id, name, discoverPath, refreshControl, availableTags = [] } = screen;
  // One settler for the life of the screen. A new one on each render would not know the timer of
  // an earlier press.
  const [settle] = useState(newSettler);

  /** What blocks find around themselves, and also among their props. */
  const shared = {
    api,
    bravixEnvironment,
    portalComponents,
    feedType: feedTypeOf(json),
    dynamicData: screen.dynamicData,
    plausibleService: screen.plausibleService,
    handleDeepLink: screen.handleDeepLink,
    handleBackPress: screen.handleBackPress,
    handleNavigateToPost: screen.handleNavigateToPost,
  };
  const value: EngagementValue = {
    ...shared,
    id,
    name,
    contentType: edition.isCounted ? json.private_type : undefined,
    story: screen.backButton ? json : undefined,
    language: screen.language,
    displayName: screen.displayName,
    cardPosition: screen.cardPosition ?? 0,
    touchableActiveOpacity: screen.touchableActiveOpacity,
    navigator: screen.navigator,
    handleVideoModalOpen: screen.handleVideoModalOpen,
    // The delay is common to the whole screen, so presses on two different buttons within 300 ms
    // run only the second.
    handleAction: (action: BlockAction) => settle(() => runAction(action, actions, screen)),
  };
  // The records of the content are looked up among the app's own blocks too, while the context
  // below offers only those of the kit.
  const drawing: Drawing = {
    blocks: allBlocks,
    keepsOwnNames: edition.keepsOwnNames,
    feedProps: { ...shared, handleAttributeChange: screen.handleAttributeChange },
    id,
    name,
    discoverPath,
    storyGradient: json.storyGradient,
  };
  return (
    <EditionContext value={edition}>
      <BlocksContext value={blocks}>
        <EngagementContext value={value}>
          {screen.renderHeader?.()}
          {screen.showTagsNav && refreshControl && availableTags.length > 1 && (
            <TagsNavigation {...screen} tags={availableTags} filterContent={refreshControl} />
          )}
          <Frame screen={screen} drawing={drawing} />
        </EngagementContext>
      </BlocksContext>
    </EditionContext>
  );
}
