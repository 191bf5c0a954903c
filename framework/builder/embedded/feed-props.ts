/*
 * Decides by the type of a component which props it receives from its surroundings: data sources,
 * linking methods, dynamic data or a portal component. The function that feedProps returns is
 * applied while the layout is formatted; readsDataSources is asked before that, to learn whether
 * the sources have to be loaded at all.
 */
import type { DecorateProps } from '@framework/builder/layout/layout-object';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { baseType } from '@framework/zones/base-type';
import type { PageHost } from '@framework/zones/page-host';

type Surroundings = Pick<BlockProps, 'portalComponents' | 'dynamicData'> & PageHost;

const readers = ['ProductIndexZone', 'CategoryZone', 'ProductZone', 'ProductListZone'];
/** They find the sources in what is around the screen. */
const otherReaders = [
  'BaseProductGroupsZone',
  'ContentModelZone',
  'MessagingPermissionsTrigger',
  'ProductGroupsZone',
  'ReviewsZone',
];
const triggers = ['LinkTrigger', 'LinkOpacityTrigger', 'BackTrigger', 'PopTrigger'];

/**
 * Versions don't matter: 'ProductZoneV12' counts as 'ProductZone'. Both lists count here, though
 * only the types in readers get the sources as a prop.
 */
export const readsDataSources = (type: string): boolean =>
  [...readers, ...otherReaders].includes(baseType(type));

/** Lays into the components of an embedded screen what the feed around it has for them. */
export function feedProps({ portalComponents = {}, dynamicData, ...given }: Surroundings): DecorateProps {
  // A Map finds only the names that were handed in. On the plain object, a name such as
  // 'constructor' would be found through its prototype.
  const portals = new Map<unknown, unknown>(Object.entries(portalComponents));
  const propsFor = (type: string, name: unknown) => {
    if (readers.includes(type)) return { dataSources: given.dataSources };
    if (triggers.includes(type)) return { linkingMethods: given.linkingMethods };
    if (type === 'LocalDynamicDataZone') return { localDynamicData: dynamicData };
    if (type === 'PortalOutlet' && portals.has(name)) return { PortalComponent: portals.get(name) };
    return undefined;
  };
  return (type, props) => {
    const added = propsFor(baseType(type), props?.name);
    // What is added comes last and replaces a prop of the same name. Where nothing is added, the
    // props are returned as they came, even if undefined.
    return added ? { ...props, ...added } : props;
  };
}
