/*
 * Finds the component for a type in a document and brings its code when it is needed. The table of
 * families says which module holds which names; from it comes a map from name to shared loader.
 * Components ready for drawing are kept in one map, which loadFromLibrary fills ahead of time with
 * the members themselves and findInLibrary fills on demand with late components. Both cut a type
 * down to its base name first, and whichever entry comes first for a name stays.
 */
import { lateComponent } from '@framework/components/late-component';
import { loadOnce } from '@framework/load-once';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { baseType } from './base-type';
import { ErrorBoundaryComponent } from './ErrorBoundaryComponent';

interface LayoutComponentProps {
  children?: ReactNode;
  style?: unknown;
  [name: string]: unknown;
}

/** Draws a part of a document with the properties that stand there. */
export type LayoutComponent = ComponentType<LayoutComponentProps>;

/**
 * With never as the properties, components of differing properties fit into one record.
 */
type Family = Readonly<Record<string, ComponentType<never>>>;

/**
 * What screens of the builder can be made of without a script, and where its code is. Home embeds such a screen, so
 * that every start would load what is imported here.
 */
const families: ReadonlyArray<{ load: () => Promise<Family>; names: readonly string[] }> = [
  {
    // The import stands inside a function, so the module loads when a member is first asked for.
    // Each name listed must be an export of that module, or loadMember throws.
    load: () => import('./cards/members'),
    names: ['Carousel', 'SerializableButton'],
  },
  {
    load: () => import('./checkout/members'),
    names: ['WebViewCheckout'],
  },
  {
    load: () => import('./content/members'),
    names: [
      'BaseProductGroupsZone',
      'ContentModelZone',
      'ProductGroupsZone',
      'ProductListZone',
      'ReviewsZone',
    ],
  },
  {
    load: () => import('./domains/members'),
    names: [
      'AccountAddressesZone',
      'AccountOrdersZone',
      'AccountPaymentMethodsZone',
      'AddToBagTrigger',
      'BaseContentModelZoneV2',
      'BaseDecrementCartItemQuantityTrigger',
      'BaseIncrementCartItemQuantityTrigger',
      'BaseRemoveCartItemTrigger',
      'CartProvider',
      'CartZone',
      'CategoryZoneV2',
      'ContentModelZoneV2',
      'DecrementCartItemQuantityTrigger',
      'IncrementCartItemQuantityTrigger',
      'ProductIndexTrigger',
      'ProductIndexZoneV2',
      'ProductZoneV2',
      'RefinementSearchTrigger',
      'RefinementTrigger',
      'RemoveCartItemTrigger',
      'ReviewsZoneV2',
      'SearchZone',
      'SelectProductOptionTrigger',
      'SortSearchTrigger',
      'SortTriggerV2',
      'SubmitReviewTrigger',
      'SubmitSearchTrigger',
    ],
  },
  {
    load: () => import('./forms/members'),
    names: [
      'EndpointZone',
      'FormZone',
      'RadioButtonComponent',
      'RadioGroupComponent',
      'ResetFormValueTrigger',
      'SerializableTextInput',
      'SetFormTouchedTrigger',
      'SetFormUntouchedTrigger',
      'SetFormValueTrigger',
      'SubmitFormTrigger',
    ],
  },
  {
    load: () => import('./kit/members'),
    names: ['SerializableAccordion', 'SerializableReviewIndicator', 'SerializableToggleButton'],
  },
  {
    load: () => import('./links/members'),
    names: [
      'BackTrigger',
      'LinkOpacityTrigger',
      'LinkTrigger',
      'LocalDynamicDataZone',
      'PopTrigger',
      'PortalOutlet',
    ],
  },
  {
    load: () => import('./listing/members'),
    names: [
      'CategoryZone',
      'FilterTrigger',
      'NextPageTrigger',
      'PreviousPageTrigger',
      'ProductIndexZone',
      'RemoveFilterTrigger',
      'SortTrigger',
    ],
  },
  {
    load: () => import('./media/members'),
    names: ['SerializableVideoBlock', 'SerializableWebView'],
  },
  {
    load: () => import('./modals/members'),
    names: [
      'AnchorTrigger',
      'ExternalActionTrigger',
      'MessagingPermissionsTrigger',
      'ModalRejectTrigger',
      'ModalResolveTrigger',
      'ModalTrigger',
    ],
  },
  {
    load: () => import('./plain/members'),
    names: [
      'AnimatedFlatList',
      'SerializableBackgroundImage',
      'SerializableDivider',
      'SerializableImage',
      'SerializableProgressBar',
      'SerializableSafeAreaView',
      'SerializableScrollView',
      'SerializableText',
      'SerializableView',
    ],
  },
  {
    load: () => import('./product/members'),
    names: [
      'AddToCartTrigger',
      'DecrementQuantityTrigger',
      'IncrementQuantityTrigger',
      'ProductZone',
      'SelectOptionTrigger',
    ],
  },
  {
    load: () => import('./repeaters/members'),
    names: ['SerializableRepeater'],
  },
  {
    load: () => import('./routing/members'),
    names: ['RoutingZone'],
  },
  {
    load: () => import('./tabs/members'),
    names: ['TabContainer', 'TabTrigger', 'TabView', 'TabZone'],
  },
];

/**
 * From a member's name to the loader of its family. Were a name listed in two families, the later
 * one would win.
 */
const familyOf = new Map(
  families.flatMap(({ load, names }) => {
    // Wrapped once per family and outside the inner map, so that its names share one load: TabView
    // and TabZone bring the tabs module once between them.
    const family = loadOnce(load);
    return names.map((name) => [name, family]);
  }),
);

/**
 * Adds no view of its own, so the parts inside lay themselves out as if it weren't there.
 */
const ChildrenAlone = ({ children }: PropsWithChildren) => children;

/** What can be drawn at once. */
const atHand = new Map<string, LayoutComponent>(
  Object.entries({
    ErrorBoundaryComponent,
    Fragment: ChildrenAlone,
    FrameComponent: ChildrenAlone,
    RootComponent: ChildrenAlone,
  }),
);

/**
 * Rejects both for a name that no family lists and for a listed name that its module doesn't
 * export.
 */
async function loadMember(name: string): Promise<LayoutComponent> {
  const family = await familyOf.get(name)?.();
  const member = family?.[name];
  if (!member) throw new Error(`The library has no ${name}`);
  // The family's type says nothing of the properties; the cast lets the builder hand over whatever
  // the document holds.
  return member as LayoutComponent;
}

/** Brings the code of these types, so that they are drawn without a gap. */
export async function loadFromLibrary(types: readonly string[]): Promise<void> {
  // Types that no family lists are passed over in silence, and so are names already at hand, even
  // if only as a late component.
  const names = types.map(baseType).filter((name) => familyOf.has(name) && !atHand.has(name));
  const load = async (name: string) => {
    // While this waits, findInLibrary may have put a late component at hand for the same name,
    // hence the second look before it is set.
    const member = await loadMember(name);
    // What is on the screen already would lose its state.
    if (!atHand.has(name)) atHand.set(name, member);
  };
  // The families load side by side. One failure rejects the whole call, though members that did
  // arrive are still kept.
  await Promise.all(names.map(load));
}

/** A member that nobody has loaded comes with its first showing. */
export function findInLibrary(type: string): LayoutComponent | undefined {
  // "ProductZoneV2V3" is looked up as "ProductZoneV2", and "TabViewV1" as "TabView".
  const name = baseType(type);
  // The late component is kept, so that later calls return the same one. A new one at each call
  // would be another type to React, which would mount the part afresh and lose its state. A type
  // that is neither listed nor at hand gives undefined.
  if (!atHand.has(name) && familyOf.has(name))
    atHand.set(
      name,
      lateComponent(() => loadMember(name)),
    );
  return atHand.get(name);
}
