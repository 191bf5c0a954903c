import { copyFile, mkdtemp, readdir, readFile, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { run } from './processes.ts';

/**
 * What the app can't do without, by the file that a plugin writes it into. One that doesn't find its place any more may
 * say nothing, and only the next build for a release would show it, or a phone.
 */
const needed: Record<string, string[]> = {
  'android/app/src/main/java/com/solvane/app/MainApplication.kt': [
    'com.leanplum.Leanplum.setApplicationContext(this)',
    'com.leanplum.LeanplumActivityHelper.enableLifecycleCallbacks(this)',
    'setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
  ],
  'android/build.gradle': ['com.google.gms:google-services:'],
  'android/app/build.gradle': [
    "apply plugin: 'com.google.gms.google-services'",
    "url 'https://repo.leanplum.com/'",
    "implementation 'com.leanplum:leanplum-core:",
    'com.google.android.gms:play-services-location:',
  ],
  'android/app/src/main/AndroidManifest.xml': [
    'android.permission.ACCESS_FINE_LOCATION"',
    'android.permission.ACCESS_BACKGROUND_LOCATION"',
    'android.permission.POST_NOTIFICATIONS"',
    'android.permission.READ_MEDIA_IMAGES"',
    'com.google.android.geo.API_KEY',
    'com.facebook.sdk.ApplicationId',
    '<category android:name="android.intent.category.BROWSABLE"/>\n        <data android:scheme="solvane"/>',
    '<data android:scheme="geo"/>',
  ],
  'android/app/src/main/res/values/styles.xml': ['<item name="android:windowLightStatusBar">true</item>'],
  'ios/Podfile': ['$RNFirebaseDisableSPM = true'],
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "static"'],
  'ios/Solvane/AppDelegate.swift': ['import FirebaseCore', 'FirebaseApp.configure()'],
  'ios/Solvane/Solvane.entitlements': ['<key>aps-environment</key>'],
  'ios/Solvane/Info.plist': [
    '<key>NSCameraUsageDescription</key>',
    '<key>NSLocationAlwaysAndWhenInUseUsageDescription</key>',
    '<key>NSLocationWhenInUseUsageDescription</key>',
    '<key>NSPhotoLibraryUsageDescription</key>',
    '<key>NSUserTrackingUsageDescription</key>',
    '<key>FacebookAppID</key>',
    '<key>UIBackgroundModes</key>\n    <array>\n      <string>location</string>',
    '<key>CFBundleURLSchemes</key>\n        <array>\n          <string>solvane</string>',
    '<key>UIUserInterfaceStyle</key>\n    <string>Light</string>',
  ],
};

/** The generator writes beside the app's settings, where other steps and the developer have their files. */
async function copyProject(folder: string): Promise<void> {
  for (const entry of await readdir('.', { withFileTypes: true })) {
    const { name } = entry;
    if (name.startsWith('.') || ['android', 'ios', 'dist'].includes(name)) continue;
    if (entry.isDirectory()) await symlink(resolve(name), join(folder, name), 'junction');
    else await copyFile(name, join(folder, name));
  }
}

/** Makes the native projects as a build does, and looks whether all is in them. */
export async function checkNativeProjects(): Promise<void> {
  const folder = await mkdtemp(join(tmpdir(), 'native-projects-'));
  try {
    await copyProject(folder);
    // Started in the folder itself, the generator follows its links on Windows, and never ends.
    await run('expo', ['prebuild', folder, '--no-install'], { isPatient: true });
    const missing: string[] = [];
    for (const [file, parts] of Object.entries(needed)) {
      // Windows gets Android's project alone.
      if (process.platform === 'win32' && file.startsWith('ios/')) continue;
      const text = await readFile(join(folder, file), 'utf8');
      missing.push(...parts.filter((part) => !text.includes(part)).map((part) => `${file} lacks ${part}`));
    }
    if (missing.length > 0) throw new Error(missing.join('\n'));
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}
