import { queryString } from '@framework/adapters/paths';
import { type Constructor, runMiddleware } from '@framework/commerce';
import type { CommerceContentResource } from '@framework/commerce/records';
import type { DemandwareBase } from './demandware-base';
import type { ContentDocument, ListDocument } from './mapping/documents';
import { DemandwareNormalizer } from './normalizer';
import { idList } from './paths';

export const ContentMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends base {
    async fetchContentResources(
      contentIds: readonly string[],
      locale?: string,
    ): Promise<CommerceContentResource[]> {
      const document = await this.fetchDocument<ListDocument<ContentDocument>>(
        `/content/${idList(contentIds)}${queryString({ locale })}`,
      );
      const contents = DemandwareNormalizer.contentResources(document);
      return runMiddleware(document, contents, this.middleware.fetchContentResources);
    }
  };
