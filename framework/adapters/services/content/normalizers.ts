import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';

/** What makes something of content, by the id of the content itself or of its type. Each knows the fields that it reads. */
export type Normalizers<Result> = Readonly<Record<string, ((content: never) => Result) | undefined>>;

/** An app's own take the place of all that a source brings along. */
export interface NormalizerSettings {
  layoutNormalizers?: Normalizers<LayoutBuilderObject>;
  componentNormalizers?: Normalizers<unknown>;
}

/** Of several ids, the first counts that there is a normalizer for. */
export function findNormalizer<Result>(normalizers: Normalizers<Result>, ...ids: unknown[]) {
  const id = ids.find((one) => typeof one === 'string' && Object.hasOwn(normalizers, one));
  return typeof id === 'string' ? normalizers[id] : undefined;
}
