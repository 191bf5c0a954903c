import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import palette from './src/theme/palette.ts';

/** Links that begin with it are the app's own. */
const scheme = 'solvane';

// The running app reads both from here.
Object.assign(process.env, { EXPO_PUBLIC_APP_VERSION: version, EXPO_PUBLIC_APP_SCHEME: scheme });

const {
  EXPO_PUBLIC_FACEBOOK_APP_ID = '1',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN = 'sandbox',
  // For Android's maps, which stay empty with a wrong key and crash without one. Apple's need none.
  GOOGLE_MAP_API_KEY = 'sandbox',
  // Paths of the two files that the analytics platform gives out for an app.
  GOOGLE_SERVICES_JSON = './platform/placeholders/google-services.json',
  GOOGLE_SERVICES_PLIST = './platform/placeholders/GoogleService-Info.plist',
  SENTRY_AUTH_TOKEN,
  SENTRY_ORG,
  SENTRY_PROJECT,
  UPDATES_URL,
  EXPO_PUBLIC_SHOW_DEV_MENU,
} = process.env;

/** Without a shop the app asks the sandbox, which knows no encryption. Of Android's builds, only those for debugging may. */
const usesSandbox = !Object.keys(process.env).some((name) => name.startsWith('EXPO_PUBLIC_STOREFRONT_'));

const usage = {
  location: 'Solvane uses your location to find stores near you.',
  locationAlways:
    'Solvane uses your location to find stores near you, and to send you offers when you pass one.',
  photos: 'Solvane lets you share photos of yourself in our clothes.',
  tracking: 'Solvane uses this to show you offers that suit you.',
  camera: 'Solvane lets you take a photo of yourself in our clothes.',
};

/** Links that the app may ask the phone about; for any other the answer is that nothing can open it. */
const links = [scheme, 'tel', 'mailto', 'maps', 'geo'];

/** `scripts/draw-pictures.ts` draws them. */
const picture = (name: string) => `./app-icon/${name}.png`;

const config: ExpoConfig = {
  name: 'Solvane',
  slug: 'solvane',
  scheme,
  version,
  orientation: 'portrait',
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    enabled: Boolean(UPDATES_URL),
    url: UPDATES_URL,
    // The developer menu loads releases from addresses of their own.
    disableAntiBrickingMeasures: EXPO_PUBLIC_SHOW_DEV_MENU === 'true',
  },
  ios: {
    bundleIdentifier: 'com.solvane.app',
    buildNumber: '1',
    icon: picture('ios'),
    userInterfaceStyle: 'light',
    googleServicesFile: GOOGLE_SERVICES_PLIST,
    infoPlist: {
      NSCameraUsageDescription: usage.camera,
      LSApplicationQueriesSchemes: links,
    },
  },
  android: {
    package: 'com.solvane.app',
    versionCode: 48,
    adaptiveIcon: {
      foregroundImage: picture('android'),
      monochromeImage: picture('android-monochrome'),
      backgroundColor: palette.textPrimary,
    },
    googleServicesFile: GOOGLE_SERVICES_JSON,
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_BACKGROUND_LOCATION',
      'ACCESS_WIFI_STATE',
      'READ_MEDIA_IMAGES',
      'POST_NOTIFICATIONS',
    ],
    // Every new project declares these two.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: picture('favicon') },
  plugins: [
    // The first one has the last word, and finds what the others have made.
    './platform/native-projects.plugin.ts',
    ['expo-splash-screen', { image: './public/start.png', imageWidth: 150 }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: usage.location,
        locationAlwaysAndWhenInUsePermission: usage.locationAlways,
        locationAlwaysPermission: usage.locationAlways,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-media-library',
      { photosPermission: usage.photos, savePhotosPermission: false, granularPermissions: ['photo'] },
    ],
    'expo-notifications',
    ['expo-tracking-transparency', { userTrackingPermission: usage.tracking }],
    [
      '@sentry/react-native',
      { organization: SENTRY_ORG, project: SENTRY_PROJECT, disableAutoUpload: !SENTRY_AUTH_TOKEN },
    ],
    [
      'expo-build-properties',
      {
        // The analytics platform's pods are frameworks, and static ones don't go with Swift packages.
        ios: { useFrameworks: 'static' },
        android: {
          usesCleartextTraffic: usesSandbox,
          manifestQueries: { intent: links.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
      },
    ],
    [
      'react-native-radar',
      {
        iosNSLocationWhenInUseUsageDescription: usage.location,
        iosNSLocationAlwaysAndWhenInUseUsageDescription: usage.locationAlways,
        // It goes on following the shopper while the app rests.
        iosBackgroundMode: true,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAP_API_KEY }],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    [
      'react-native-fbsdk-next',
      {
        appID: EXPO_PUBLIC_FACEBOOK_APP_ID,
        clientToken: EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
        displayName: 'Solvane',
      },
    ],
  ],
  // The types don't know this experiment yet.
  experiments: { chunking: { mode: 'granular' } } as never,
};

export default config;
