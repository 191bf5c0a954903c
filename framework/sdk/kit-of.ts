import { inEdition, type KitEdition } from '@framework/components/edition';
import type { ComponentType } from 'react';
import * as commonExports from './common-exports';
import * as editionComponents from './edition-components';

type EditionComponents = typeof editionComponents;

/** Each keeps to the edition also inside a component of another one. */
const bind = (edition: KitEdition) =>
  Object.fromEntries(
    Object.entries(editionComponents).map(([name, component]) => [
      name,
      inEdition(edition, component as ComponentType<object>),
    ]),
  ) as EditionComponents;

/** What an entry of the kit offers, by name. */
export const kitOf = (edition: KitEdition) => ({
  ...commonExports,
  ...bind(edition),
  tr: edition.i18n,
  trKeys: edition.keys,
});
