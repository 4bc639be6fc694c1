// Runs after every installation and whenever run.mjs does, on the system's Node version.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** Corrections to libraries that have no release with them yet. */
const patches = [
  {
    // https://github.com/react-native-menu/menu/issues/1221
    file: 'node_modules/@react-native-menu/menu/ios/MenuViewManager.mm',
    found: '#import "RCTBridge.h"',
    replacement: '#import <React/RCTBridge.h>',
  },
  {
    // Browsers send a file's name as it is, and servers don't decode it.
    file: 'node_modules/react-native/Libraries/Network/FormData.js',
    found: "return encodeURIComponent(filename.replace(/\\//g, '_'));",
    replacement: "return filename.replace(/\\//g, '_').replace(/[\"\\r\\n]/g, encodeURIComponent);",
  },
  {
    // Sign-in pages stay open when Android ends the app's process. A new process would show them again, although their
    // request is lost. package.json makes Gradle build the library from these sources instead of taking its AAR.
    file: 'node_modules/expo-web-browser/android/src/main/java/expo/modules/webbrowser/CustomTabsActivitiesHelper.kt',
    found: 'addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)\n      }',
    replacement: `addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
        if (BrowserProxyActivity.instance.get() == null) addFlags(Intent.FLAG_ACTIVITY_CLEAR_TASK)
      }`,
  },
];

for (const { file, found, replacement } of patches) {
  const text = readFileSync(file, 'utf8');
  if (text.includes(found)) writeFileSync(file, text.replace(found, replacement));
}

// npm scripts would prefer this link to the system's Node, and fail when another system uses the folder. On Windows it
// is a script, which may be running this file.
if (process.platform !== 'win32') rmSync('node_modules/.bin/node', { force: true });
