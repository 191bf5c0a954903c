export { TabContainer } from './TabContainer';
export { TabTrigger } from './TabTrigger';
export { TabView } from './TabView';
export { TabZone } from './TabZone';
