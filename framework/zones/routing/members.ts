export { RoutingZone } from './RoutingZone';
