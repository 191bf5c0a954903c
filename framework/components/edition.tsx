import { type I18nHelper, TLi18n, translationKeys } from '@framework/i18n';
import type { translationKeys as builderKeys } from '@framework/i18n/builder';
import { TLNetwork } from '@framework/network';
import { type ComponentType, createContext, use } from 'react';

/**
 * The app and the builder draw the same components. What differs between the two is told here: the texts, and
 * the little that stored layouts rely on.
 */
export interface KitEdition {
  i18n: I18nHelper;
  keys: typeof builderKeys;
  /** Sends what a component itself has to send. */
  http: TLNetwork;
  /** Stars of a given size have a line height too. */
  starLineHeight: boolean;
  /** Product tiles take styles for their two containers. */
  tileContainerStyles: boolean;
  /** In a single-choice list with an apply button, a press on a row only marks it. */
  markBeforeApply: boolean;
}

export const appEdition: KitEdition = {
  i18n: TLi18n,
  keys: translationKeys,
  http: new TLNetwork(),
  starLineHeight: true,
  tileContainerStyles: true,
  markBeforeApply: true,
};

const EditionContext = createContext(appEdition);

export const useEdition = (): KitEdition => use(EditionContext);

/** The component as another edition draws it, with everything inside it. */
export function inEdition<Props extends object>(edition: KitEdition, Component: ComponentType<Props>) {
  return (props: Props) => (
    <EditionContext value={edition}>
      <Component {...props} />
    </EditionContext>
  );
}
