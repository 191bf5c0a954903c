export { Navigator } from './navigator';
export { TLApp } from './tl-app';
