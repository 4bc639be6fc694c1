import {
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins';

function replaceOnce(text: string, found: string, replacement: string): string {
  if (!text.includes(found)) throw new Error(`The generated project no longer holds ${found}`);
  return text.replace(found, replacement);
}

/** Starts the component that the application registers under this name; the templates start "main". */
export const withComponentName: ConfigPlugin<string> = (config, name) =>
  withAppDelegate(
    withMainActivity(config, (activity) => {
      const line = 'getMainComponentName(): String = ';
      activity.modResults.contents = replaceOnce(
        activity.modResults.contents,
        `${line}"main"`,
        `${line}"${name}"`,
      );
      return activity;
    }),
    (appDelegate) => {
      const line = 'var reactNativeFactory: RCTReactNativeFactory?\n';
      appDelegate.modResults.contents = replaceOnce(
        appDelegate.modResults.contents,
        line,
        `${line}  var reactNativeFactoryModuleName: String { "${name}" }\n`,
      );
      return appDelegate;
    },
  );

/** Android tells whether an address can be opened only for the schemes that the manifest names. */
export const withOpenableSchemes: ConfigPlugin<readonly string[]> = (config, schemes) =>
  withAndroidManifest(config, (manifest) => {
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.modResults.manifest.queries.push({ intent: intents });
    return manifest;
  });
