export { BackTrigger, BackTrigger as PopTrigger } from './BackTrigger';
export { LinkOpacityTrigger, LinkTrigger } from './LinkTrigger';
export { LocalDynamicDataZone } from './LocalDynamicDataZone';
export { PortalOutlet } from './PortalOutlet';
