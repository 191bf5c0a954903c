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

interface SourceFile {
  modResults: { contents: string };
}

/** Adds code in front of a line of a generated file, once. */
const insertBefore =
  (line: string, ...statements: string[]) =>
  <File extends SourceFile>(file: File): File => {
    const { contents } = file.modResults;
    const code = statements.join('\n    ');
    if (contents.includes(code)) return file;
    if (!contents.includes(line)) throw new Error(`The generated project has no line "${line}" any more`);
    file.modResults.contents = contents.replace(line, `${code}\n    ${line}`);
    return file;
  };

/** What must be set up before the app's scripts run. */
const withStart: ConfigPlugin = (config) => {
  const withIosStart = withAppDelegate(
    config,
    insertBefore(
      'return super.application(application, didFinishLaunchingWithOptions',
      // The plugin of the analytics SDK doesn't find this place.
      'FirebaseApp.configure()',
    ),
  );
  return withMainApplication(
    withIosStart,
    insertBefore(
      'loadReactNative(this)',
      // The plugin of the marketing SDK knows projects in Java only.
      'com.leanplum.Leanplum.setApplicationContext(this)',
      'com.leanplum.LeanplumActivityHelper.enableLifecycleCallbacks(this)',
      // As on iPhones, the app is light at night as well, with the system's dialogs over it.
      'androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
    ),
  );
};

/** The version of the marketing SDK that its package is built with. */
function findMarketingVersion(): string {
  const build = createRequire(import.meta.url).resolve('@leanplum/react-native-sdk/android/build.gradle');
  const version = /LEANPLUM_SDK_VERSION = '(.+)'/.exec(readFileSync(build, 'utf8'))?.[1];
  if (!version) throw new Error(`${build} doesn't tell the version of its SDK any more`);
  return version;
}

/** The package keeps the SDK to itself, so that the app's own code, which starts it, wouldn't compile. */
const withMarketingSdk: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (file) => {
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
    if (!file.modResults.contents.includes(code)) file.modResults.contents += `\n${code}`;
    return file;
  });

/** Until the first screen is there, the themes tell that Android's status bar lies on white. */
const withDarkClock: ConfigPlugin = (config) =>
  withAndroidStyles(config, (file) => {
    const item = Resources.buildResourceItem({ name: 'android:windowLightStatusBar', value: 'true' });
    for (const { $: parent } of file.modResults.resources.style ?? []) {
      Styles.setStylesItem({ xml: file.modResults, parent, item });
    }
    return file;
  });

/** What the generated projects need beyond what the packages put into them. */
const withNativeProjects: ConfigPlugin = (config) =>
  withPlugins(config, [withStart, withMarketingSdk, withDarkClock]);

export default withNativeProjects;
