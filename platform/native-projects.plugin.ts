import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidStyles,
  withAppBuildGradle,
  withAppDelegate,
  withMainApplication,
  withPlugins,
} from 'expo/config-plugins';

const { Resources, Styles } = AndroidConfig;

/** Adds code in front of a line of a generated file, once. */
function insertBefore(source: string, line: string, code: string): string {
  if (source.includes(code)) return source;
  if (!source.includes(line)) throw new Error(`The generated project has no line "${line}" any more`);
  return source.replace(line, `${code}\n    ${line}`);
}

/** The analytics SDK must be set up before the app's scripts run; its own plugin doesn't find the place. */
const withAnalyticsStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    mod.modResults.contents = insertBefore(
      mod.modResults.contents,
      'return super.application(application, didFinishLaunchingWithOptions',
      'FirebaseApp.configure()',
    );
    return mod;
  });

/** So must the marketing SDK, whose own plugin knows Android projects in Java only. */
const withMarketingStart: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = insertBefore(
      mod.modResults.contents,
      'loadReactNative(this)',
      'com.leanplum.Leanplum.setApplicationContext(this)\n    com.leanplum.LeanplumActivityHelper.enableLifecycleCallbacks(this)',
    );
    return mod;
  });

/** The version of the marketing SDK that its package is built with. */
function findMarketingVersion(): string {
  const build = createRequire(import.meta.url).resolve('@leanplum/react-native-sdk/android/build.gradle');
  const version = /LEANPLUM_SDK_VERSION = '(.+)'/.exec(readFileSync(build, 'utf8'))?.[1];
  if (!version) throw new Error(`${build} doesn't tell the version of its SDK any more`);
  return version;
}

/** The package keeps the SDK to itself, so that the app's own code, which starts it, wouldn't compile. */
const withMarketingSdk: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const code = `
repositories {
    maven {
        url 'https://repo.leanplum.com/'
        content { includeGroup 'com.leanplum' }
    }
}

dependencies {
    implementation 'com.leanplum:leanplum-core:${findMarketingVersion()}'
}
`;
    if (!mod.modResults.contents.includes(code)) mod.modResults.contents += `\n${code}`;
    return mod;
  });

/** The app is light at night as well: its texts, the system's dialogs over it, and the bars around it. */
const withLightTheme: ConfigPlugin = (config) => {
  const withLightMode = withMainApplication(config, (mod) => {
    mod.modResults.contents = insertBefore(
      mod.modResults.contents,
      'loadReactNative(this)',
      'androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
    );
    return mod;
  });
  // Until the first screen is there, the themes tell that the status bar lies on white.
  return withAndroidStyles(withLightMode, (mod) => {
    const item = Resources.buildResourceItem({ name: 'android:windowLightStatusBar', value: 'true' });
    for (const { $: parent } of mod.modResults.resources.style ?? []) {
      Styles.setStylesItem({ xml: mod.modResults, parent, item });
    }
    return mod;
  });
};

/** What the generated projects need beyond what the packages put into them. */
const withNativeProjects: ConfigPlugin = (config) =>
  withPlugins(config, [withAnalyticsStart, withMarketingStart, withMarketingSdk, withLightTheme]);

export default withNativeProjects;
