/*
 * Fetches the components of one embedded screen and turns them into a layout to draw and a host
 * for its surroundings. The components are formatted twice: a bare layout tells which types occur,
 * and with them whether data sources are needed; the second carries the props from the feed. What
 * the types need is loaded before the result is returned. Missing ids give undefined, failing
 * framework scripts only a warning, but a failure to fetch the components or the data sources
 * rejects.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import {
  formatApiComponentsAsLayoutBuilderObject,
  type LayoutBuilderObject,
} from '@framework/builder/layout/layout-object';
import { loadMembers, typesOf } from '@framework/builder/layout/load-members';
import { registerTypes } from '@framework/builder/layout/register-types';
import { withOutsideLinks } from '@framework/builder/outside-links';
import { runFrameworks } from '@framework/builder/scripts/run-frameworks';
import { checkPageScript } from '@framework/builder/scripts/signature';
import { AppBuilderService } from '@framework/builder/service/app-builder-service';
import { DownloadManager } from '@framework/downloads/download-manager';
import type { BravixContentProps } from '@framework/engagement/blocks/builder/token';
import { builderNetwork } from '@framework/engagement/builder-network';
import { findInLibrary } from '@framework/zones/library';
import type { PageHost } from '@framework/zones/page-host';
import { feedProps, readsDataSources } from './feed-props';
import { simpleLayoutBuilderObject } from './simple-layout';

/**
 * The module is imported on demand, so a post without components that read data doesn't load it.
 */
async function loadDataSources(service: AppBuilderService) {
  const { getEmbeddedDataSources } = await import('@framework/builder/sources/get-data-sources');
  return getEmbeddedDataSources(service);
}

export interface EmbeddedScreen {
  layout: LayoutBuilderObject;
  host: PageHost;
}

/** They may draw what nobody else does. Otherwise the screen doesn't wait for them. */
async function loadUnknown(types: readonly string[]) {
  // A single type that is neither registered nor in the library is enough to run the frameworks.
  // An empty list runs nothing, as every is true for it.
  if (types.every((type) => LayoutBuilder.hasComponent(type) || findInLibrary(type))) return;
  await runFrameworks().catch((error) => console.warn('A post goes without the scripts of the app', error));
}

/** The screen that a post embeds, with what the feed has for it. No script of its own is fetched: it must be light. */
export async function loadScreen(block: BravixContentProps): Promise<EmbeddedScreen | undefined> {
  const { options = {}, bravixEnvironment, portalComponents, dynamicData } = block;
  const { handleDeepLink, handleBackPress, handleNavigateToPost } = block;
  const { screenId, appId } = options;
  if (!screenId || !appId) {
    console.error('screenId and/or bravixPropertyId not provided by component');
    return undefined;
  }
  const downloads = new DownloadManager(builderNetwork(bravixEnvironment));
  const service = new AppBuilderService(downloads, { appId }, () => ({}));
  const components = await service.loadScreen(screenId);
  // Formatted without the feed's props, because those need the host, and the host needs the types
  // found here.
  const bareScreen = formatApiComponentsAsLayoutBuilderObject(components);
  const types = typesOf(bareScreen);
  // One 'CategoryZoneV1' is enough to make the screen wait for the sources; with only a
  // 'SerializableTextV1' they stay undefined and nothing is requested.
  const needsData = types.some(readsDataSources);
  const host: PageHost = {
    linkingMethods: {
      handleDeepLink: withOutsideLinks(handleDeepLink),
      handleBackPress,
      handleNavigateToPost,
    },
    checkScript: checkPageScript,
    dataSources: needsData ? await loadDataSources(service) : undefined,
  };
  // The props are drawn from the same host that is returned below, so components that get the
  // sources or linking methods as props share them with those that read the context.
  const decorateProps = feedProps({ portalComponents, dynamicData, ...host });
  const screen = formatApiComponentsAsLayoutBuilderObject(components, undefined, decorateProps);
  await loadMembers(bareScreen);
  // Has to come before registerTypes, since the framework scripts may bring the types that would
  // otherwise count as unknown.
  await loadUnknown(types);
  // The loader finds nothing, as the post fetches no scripts of the screen. A type that is still
  // unknown here is reported with a warning, and the rest of the screen is returned.
  await registerTypes(screen, async () => undefined);
  // The list as fetched decides: if it is empty, the layout is the fixed notice, with the same
  // host around it.
  return { layout: components.length > 0 ? screen : simpleLayoutBuilderObject(), host };
}
