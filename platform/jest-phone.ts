/**
 * Plays the native parts of the device packages in tests: a phone whose owner has allowed everything. Its
 * stores keep what they are given; the SDKs take every call and do nothing.
 */
import type { SecureStoreOptions } from 'expo-secure-store';
import type { ComponentProps } from 'react';

const allowed = async () => ({ granted: true });

jest.doMock('react-native/Libraries/Settings/NativeSettingsManager', () => ({
  __esModule: true,
  default: { getConstants: () => ({ settings: {} }) },
}));

// React Native is going to drop them. One has no successor yet, and published scripts find the other by its name.
const keptDespiteNotice = ['input-accessory-view-deprecated', 'image-background-deprecated'];

jest.doMock('react-native/Libraries/Utilities/warnOnce', () => {
  const { default: warnOnce } = jest.requireActual('react-native/Libraries/Utilities/warnOnce');
  return {
    __esModule: true,
    default: (key: string, message: string) => keptDespiteNotice.includes(key) || warnOnce(key, message),
  };
});

jest.doMock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The phone sends these requests itself.
jest.doMock('expo/fetch', () => ({
  fetch: async (
    url: string,
    { headers, signal }: { headers?: Record<string, string>; signal?: AbortSignal },
  ) => {
    const { default: axios } = jest.requireActual<typeof import('axios')>('axios');
    const { status, data } = await axios.get(url, { headers, signal, validateStatus: null });
    return { ok: status < 400, status, json: async () => data };
  },
}));

jest.doMock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getInstallationTimeAsync: async () => new Date(0),
}));

jest.doMock('expo-secure-store', () => {
  const items = new Map<string, string>();
  const at = (name: string, options?: SecureStoreOptions) => {
    if (!/^[\w.-]+$/.test(name)) throw new Error(`The store doesn't take the name ${name}`);
    return `${options?.keychainService}/${name}`;
  };
  const store: Partial<typeof import('expo-secure-store')> = {
    getItem: (name, options) => items.get(at(name, options)) ?? null,
    setItem: (name, value, options) => void items.set(at(name, options), value),
    getItemAsync: async (name, options) => items.get(at(name, options)) ?? null,
    setItemAsync: async (name, value, options) => void items.set(at(name, options), value),
    deleteItemAsync: async (name, options) => void items.delete(at(name, options)),
  };
  return store;
});

jest.doMock('@preeternal/react-native-cookie-manager', () => {
  let cookies: Array<{ host: string; name: string; value: string }> = [];
  return {
    __esModule: true,
    default: {
      getAsArray: async (url: string) => cookies.filter(({ host }) => host === new URL(url).host),
      // The web views have none.
      getAllAsArray: async ({ iosCookieStore }: { iosCookieStore: string }) =>
        iosCookieStore === 'foundation' ? cookies : [],
      setFromResponse: async (url: string, header: string) => {
        const [, name = '', value = ''] = /^([^=]*)=([^;]*)/.exec(header) ?? [];
        const { host } = new URL(url);
        cookies = cookies.filter((cookie) => cookie.host !== host || cookie.name !== name);
        cookies.push({ host, name, value });
      },
      clearAllStores: async () => {
        cookies = [];
      },
    },
  };
});

// A screen tells that it stands once it has been drawn.
jest.doMock('react-native-screens', () => {
  const { createElement, useEffect, useEffectEvent } = jest.requireActual<typeof import('react')>('react');
  const screens = jest.requireActual<typeof import('react-native-screens')>('react-native-screens');
  type Props = Omit<ComponentProps<typeof screens.ScreenStackItem>, 'onAppear'> & { onAppear?: () => void };
  // biome-ignore lint/correctness/noComponentHookFactories: it is made once for each test file
  function ScreenStackItem(props: Props) {
    const appear = useEffectEvent(() => props.onAppear?.());
    useEffect(() => appear(), []);
    return createElement(screens.ScreenStackItem, props);
  }
  return { ...screens, ScreenStackItem };
});

jest.doMock('react-native-maps', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: View, Marker: View, Callout: View };
});

jest.doMock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

jest.doMock('expo-updates', () => ({ isEnabled: false }));

jest.doMock('expo-notifications', () => ({ getPermissionsAsync: allowed }));
jest.doMock('expo-tracking-transparency', () => ({ getTrackingPermissionsAsync: allowed }));
jest.doMock('expo-media-library', () => {
  class Asset {
    constructor(readonly id: string) {}
    async getUri() {
      return `${this.id.replace('ph:', 'file:')}.jpg`;
    }
  }
  const photos = ['ph:///a', 'ph:///b'].map((id) => new Asset(id));
  const query = { eq: () => query, orderBy: () => query, limit: () => query, exe: async () => photos };
  return {
    ...jest.requireActual('expo-media-library'),
    Asset,
    getPermissionsAsync: jest.fn(allowed),
    requestPermissionsAsync: jest.fn(allowed),
    Query: jest.fn(() => query),
  };
});
jest.doMock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: allowed,
  requestForegroundPermissionsAsync: allowed,
  getBackgroundPermissionsAsync: async () => ({ granted: false }),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async () => ({ coords: { latitude: -33.87, longitude: 151.21 } }),
}));
jest.doMock('expo-location/next', () => ({ Location: { geocode: async () => [] } }));

jest.doMock('@sentry/react-native', () => ({
  init: jest.fn(),
  captureException: jest.fn(),
  addBreadcrumb: jest.fn(),
}));

jest.doMock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(),
  logScreenView: jest.fn(),
  logEvent: jest.fn(),
  logPurchase: jest.fn(),
  setUserProperty: jest.fn(),
}));

jest.doMock('@leanplum/react-native-sdk', () => ({
  Leanplum: {
    setAppIdForProductionMode: jest.fn(),
    setAppVersion: jest.fn(),
    hasStarted: jest.fn(async () => false),
    start: jest.fn(),
    setUserId: jest.fn(),
    setUserAttributes: jest.fn(),
    track: jest.fn(),
  },
}));

jest.doMock('react-native-fbsdk-next', () => {
  let accessToken: string | undefined;
  return {
    Settings: { setAppID: jest.fn(), initializeSDK: jest.fn(), setAdvertiserTrackingEnabled: jest.fn() },
    AppEventsLogger: { logEvent: jest.fn() },
    LoginManager: {
      logInWithPermissions: jest.fn(async () => {
        accessToken = 'sandbox';
      }),
      logOut: () => {
        accessToken = undefined;
      },
    },
    AccessToken: { getCurrentAccessToken: async () => accessToken && { accessToken } },
  };
});
