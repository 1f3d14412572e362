// Runs after every install and, since npm may be told to leave that out, before every command. In plain JavaScript.
const fs = require('node:fs');
const path = require('node:path');

function mend(name, fault, remedy = '') {
  const file = path.join(__dirname, '../../node_modules', name);
  // A newer kit may have none. That is for the tests to tell, and no reason to fail an install.
  if (!fs.existsSync(file)) return;
  const source = fs.readFileSync(file, 'utf8');
  const mended = source.replace(fault, remedy);
  if (mended !== source) fs.writeFileSync(file, mended);
}

// The share kit listens for the app that was picked, but addresses the news to a class by its name. Android brings
// such news only to what a manifest declares, and so every share would end as a cancelled one.
mend(
  'react-native-share/android/src/main/java/cl/json/social/TargetChosenReceiver.java',
  /^\s*intent\.setClass\(.*\);\n/m,
);

// It hands one picture over as a set of them. From a set, apps for texts take no words along.
mend(
  'react-native-share/src/helpers/options.ts',
  /^ *if \(options\.url\) options\.urls = \[options\.url\];\n/m,
);

const WEB_VIEW = 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview';

// Once the app may use the camera, the web view gives it to every page that asks. Only pages that are opened with the
// kit's `allowsProtectedMedia` may ask.
mend(
  `${WEB_VIEW}/RNCWebChromeClient.java`,
  /(void onPermissionRequest\(final PermissionRequest request\) \{\n)(?! *if \(!mAllows)/,
  '$1        if (!mAllowsProtectedMedia) { request.deny(); return; }\n',
);

// On Android 7 the kit forgets to pass it on.
mend(
  `${WEB_VIEW}/RNCWebViewManagerImpl.kt`,
  /if \(Build\.VERSION\.SDK_INT >= Build\.VERSION_CODES\.O\)( \{\s*val client = view\.webChromeClient\s)/,
  'run$1',
);

// The kit prints the events that it has held back, with the name, phone number and birthday of whoever is signed in.
// A phone's log goes along with every bug report.
mend(
  '@segment/analytics-react-native-plugin-advertising-id/src/AdvertisingIdPlugin.ts',
  /^ *console\.log\('Sending queued events:', this\.queuedEvents\);\n/m,
);
