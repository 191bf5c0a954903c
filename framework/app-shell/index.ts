export type { AppConfig } from './app-config';
export { useAPI, useApp, useDispatch, useHydratable, useStore } from './contexts';
export { TLAppBeta } from './tl-app-beta';
export {
  API_TOKEN,
  APP_CONFIG_TOKEN,
  APP_TOKEN,
  APP_VERSION_TOKEN,
  ENGAGEMENT_COMPONENT,
  ENGAGEMENT_SERVICE,
} from './tokens';
