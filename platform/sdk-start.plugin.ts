import { type ConfigPlugin, withAppDelegate, withMainApplication } from 'expo/config-plugins';

/** Adds code in front of a line of a generated file, once. */
function insertBefore(source: string, line: string, code: string): string {
  if (source.includes(code)) return source;
  if (!source.includes(line)) throw new Error(`The generated project has no line "${line}" any more`);
  return source.replace(line, `${code}\n    ${line}`);
}

/**
 * Two SDKs must be set up before the app's scripts run. The plugin of the analytics SDK doesn't find its place
 * in the iOS project, and the one of the marketing SDK knows Android projects in Java only.
 */
const withSdkStart: ConfigPlugin = (config) => {
  const withAnalytics = withAppDelegate(config, (mod) => {
    mod.modResults.contents = insertBefore(
      mod.modResults.contents,
      'return super.application(application, didFinishLaunchingWithOptions',
      'FirebaseApp.configure()',
    );
    return mod;
  });
  return withMainApplication(withAnalytics, (mod) => {
    mod.modResults.contents = insertBefore(
      mod.modResults.contents,
      'loadReactNative(this)',
      'com.leanplum.Leanplum.setApplicationContext(this)\n    com.leanplum.LeanplumActivityHelper.enableLifecycleCallbacks(this)',
    );
    return mod;
  });
};

export default withSdkStart;
