/*
 * Finds one Contentstack entry by its id and lets a normalizer turn it into a layout or into
 * components. Both public calls share one private path: read the content with the client settings,
 * pick a normalizer for it, run it. They differ only in the set of normalizers they pass along.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import type { LayoutDataSource } from '@framework/commerce';
import { normalizers } from './contentstack-cards';
import { type ContentstackClientSettings, getContentById } from './contentstack-sync';
import { findNormalizer, type NormalizerSettings, type Normalizers } from './normalizers';

type ContentstackSettings = NormalizerSettings & ContentstackClientSettings;

/** Makes cards of what editors write in Contentstack. */
export class ContentstackDataSource implements LayoutDataSource<LayoutBuilderObject> {
  readonly clientConfig: ContentstackClientSettings;
  readonly layoutNormalizers: Normalizers<LayoutBuilderObject>;
  readonly componentNormalizers: Normalizers<unknown>;

  /**
   * Whatever is not a set of normalizers stays in clientConfig and is later handed to
   * getContentById.
   */
  constructor({ layoutNormalizers, componentNormalizers, ...clientConfig }: ContentstackSettings) {
    this.clientConfig = clientConfig;
    this.layoutNormalizers = layoutNormalizers ?? normalizers;
    this.componentNormalizers = componentNormalizers ?? {};
  }

  fetchLayoutData = (id: string) => this.normalize(id, this.layoutNormalizers);

  fetchComponents = (id: string) => this.normalize(id, this.componentNormalizers);

  private async normalize<Result>(id: string, among: Normalizers<Result>): Promise<Result | undefined> {
    const content = await getContentById(this.clientConfig, id);
    // What is there for the type of an entry counts more than what is for the entry alone.
    const normalizer = content && findNormalizer(among, content.content_type_uid, id);
    // Missing content and a missing normalizer both end here: the caller gets undefined, not an
    // error.
    if (!normalizer) console.warn(`Unable to render content for slot ${id}`);
    return normalizer?.(content as never);
  }
}
