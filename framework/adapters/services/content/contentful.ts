import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import type { AvailableModel, LayoutDataSource } from '@framework/commerce';
import { loadOnce } from '@framework/load-once';
import type { CreateClientParams } from 'contentful';
import { normalizers } from './contentful-cards';
import { findNormalizer, type NormalizerSettings, type Normalizers } from './normalizers';

export { normalizers };

type ContentfulSettings = NormalizerSettings & CreateClientParams;

/** The service's library comes with the first request. */
const lateClient = (settings: CreateClientParams) =>
  loadOnce(async () => {
    const { createClient } = await import('contentful');
    // A failure is told at once. By itself the library would try again for many seconds.
    return createClient({ retryOnError: false, ...settings });
  });

/** Makes cards of what editors write in Contentful. */
export class ContentfulDataSource implements LayoutDataSource<LayoutBuilderObject> {
  readonly client: ReturnType<typeof lateClient>;
  readonly layoutNormalizers: Normalizers<LayoutBuilderObject>;
  readonly componentNormalizers: Normalizers<unknown>;

  constructor({ layoutNormalizers, componentNormalizers, ...settings }: ContentfulSettings) {
    this.client = lateClient(settings);
    this.layoutNormalizers = layoutNormalizers ?? normalizers;
    this.componentNormalizers = componentNormalizers ?? {};
  }

  fetchLayoutData = (id: string) => this.normalize('layout', id, this.layoutNormalizers);

  fetchComponents = (id: string) => this.normalize('component', id, this.componentNormalizers);

  fetchContentModelData = async (id: string): Promise<Record<string, unknown>> =>
    (await this.fetchEntry(id)).fields;

  async fetchAvailableModels({ term }: { term?: string } = {}): Promise<AvailableModel[]> {
    const client = await this.client();
    const [entries, types] = await Promise.all([
      client.getEntries({ query: term }),
      client.getContentTypes(),
    ]);
    return entries.items.map(({ sys, fields }) => {
      const type = types.items.find((one) => one.sys.id === sys.contentType.sys.id);
      const title: unknown = Object(fields)[type?.displayField ?? ''];
      return { id: sys.id, title: typeof title === 'string' ? title : undefined, type: type?.name };
    });
  }

  /** The pictures of a carousel are two links away from it. */
  private fetchEntry = async (id: string) => (await this.client()).getEntry(id, { include: 2 });

  private async normalize<Result>(kind: 'layout' | 'component', id: string, among: Normalizers<Result>) {
    const entry = await this.fetchEntry(id);
    const type = entry.sys.contentType.sys.id;
    // What is there for an entry alone counts more than what is for its type.
    const normalizer = findNormalizer(among, id, type);
    if (!normalizer) console.warn(`No ${kind} normalizer for content ID: ${id} / type: ${type}`);
    return normalizer?.(entry as never);
  }
}
