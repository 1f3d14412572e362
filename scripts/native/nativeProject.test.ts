/*
 * Generates the Android project twice into one temporary folder, once from a build without keys
 * and once from one with them, and then checks the files that were written. Generation runs once,
 * before the first test, and leaves the path of each app module in `appModules`; the tests read
 * from there and change nothing, so their order is free. The last three tests look at installed
 * kits in node_modules instead, as the mending script leaves them.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { facilityNeeds } from './facilityNeeds';
import { type Build, generateProject } from './generateProject';
import { readManifests } from './readManifests';

const { PNG } = require('pngjs');

/**
 * `satisfies` checks each entry as a Build and still keeps the two names as literal keys, from
 * which BuildName is taken.
 */
const BUILDS = {
  'without keys': { hasFirebase: false, settings: {} },
  'with keys': {
    hasFirebase: true,
    settings: {
      EXPO_PUBLIC_LIVE: 'true',
      // Which makes up for the settings that a live build must have.
      EXPO_PUBLIC_SANDBOX: 'true',
      EXPO_PUBLIC_WEB_URL_US: 'https://www.lagunex.test/',
      EXPO_PROJECT_ID: 'project',
      EXPO_PUBLIC_FB_APP_ID: '1234',
      FB_CLIENT_TOKEN: 'facebook-token',
      BRAZE_ANDROID_API_KEY: 'braze-key',
      BRAZE_ENDPOINT: 'braze.test',
      FIREBASE_SENDER_ID: '5678',
      GOOGLE_MAPS_ANDROID_API_KEY: 'maps-key',
    },
  },
} satisfies Record<string, Build>;
type BuildName = keyof typeof BUILDS;

const MANIFEST = 'src/main/AndroidManifest.xml';
const SOURCES = 'src/main/java/com/lagunex/android';

const names = Object.keys(BUILDS) as BuildName[];
const scratch = mkdtempSync(path.join(tmpdir(), 'lagunex-native-'));
/**
 * Empty until beforeAll has run, which the cast hides from the compiler. Read it inside a test,
 * not in the body of a describe.
 */
const appModules = {} as Record<BuildName, string>;

const read = (build: BuildName, file: string) => readFileSync(path.join(appModules[build], file));
const text = (build: BuildName, file: string) => read(build, file).toString();
/**
 * Lets two lists be compared as sets: order and repeats no longer count.
 */
const distinct = (values: string[]) => [...new Set(values)].sort();

beforeAll(async () => {
  // One build after the other, so the three minutes below must be enough for both.
  for (const name of names) appModules[name] = await generateProject(path.join(scratch, name), BUILDS[name]);
}, 180_000);

afterAll(() => rmSync(scratch, { recursive: true, force: true }));

describe.each(names)('the native project %s', (build) => {
  test.each(['permissions', 'queries'] as const)('has just the %s that the facilities need', async (kind) => {
    // A facility that names none of this kind adds nothing. The comparison works both ways: a
    // permission that a kit slips in fails the test, as does one that is missing.
    const needed = Object.values(facilityNeeds).flatMap((needs) => needs[kind] ?? []);

    expect(distinct((await readManifests(appModules[build]))[kind])).toEqual(distinct(needed));
  });

  test('is taken by a store again and again, and shown to devices without a rear camera', () => {
    // Without a match, `code` is undefined while the expected value becomes an empty string, so
    // the test fails instead of passing on nothing.
    const [, code, name = ''] =
      text(build, 'build.gradle').match(/versionCode (\d+)\s+versionName "([\d.]+)"/) ?? [];
    // Parts after the first are padded to three digits: 1.9.0 gives 1009000 and 1.10.0 gives
    // 1010000. The code thus rises with the name as long as those parts stay below 1000.
    const [major, ...others] = name.split('.');
    expect(code).toBe([major, ...others.map((part) => part.padStart(3, '0'))].join(''));
    expect(text(build, MANIFEST)).toContain(
      '<uses-feature android:name="android.hardware.camera" android:required="false"/>',
    );
  });

  test('leaves Robolectric out of the app, but not out of the kit that compiles against it', () => {
    // The exclusion belongs in the app module's own file. In the project's root file, checked
    // next, it could reach the kits' modules too.
    expect(text(build, 'build.gradle')).toMatch(/^configurations\S* \{\s+exclude group: 'org.robolectric'/m);
    expect(text(build, '../build.gradle')).not.toContain('robolectric');
  });

  test('leaves the page of a bank open when the person comes back by the icon, a push or a link', () => {
    // Each piece runs from one activity's opening tag to the next; the first piece, before any
    // activity, is dropped. What stays are the activities that the launcher or a link can start.
    const waysIn = text(build, MANIFEST)
      .split('<activity ')
      .slice(1)
      .filter((activity) => /action\.MAIN"|scheme="(lagunex|https)"/.test(activity));

    // A list of one proves that there is no second way in. The lookahead refuses a launchMode in
    // the opening tag, since one like singleTask makes Android close whatever lies above the
    // activity.
    expect(waysIn).toEqual([expect.stringMatching(/^android:name="\.LaunchActivity"(?![^>]*launchMode)/)]);
    expect(waysIn[0]).toMatch(/category\.LAUNCHER".*scheme="lagunex"/s);
    expect(text(build, `${SOURCES}/LaunchActivity.kt`)).toContain('running.onNewIntent(');
  });

  test('goes on behind the home screen when the back button leaves it', () => {
    // With `false`, Android moves the task only if this activity is its root, and answers whether
    // it did. The early return depends on that answer.
    expect(text(build, `${SOURCES}/MainActivity.kt`)).toMatch(
      /fun invokeDefaultOnBackPressed\(\) \{\s+\/\/.*\s+if \(moveTaskToBack\(false\)\) return/,
    );
  });

  test('opens a link that is pressed while it starts, and none again when Android has ended it', () => {
    const activity = text(build, `${SOURCES}/MainActivity.kt`);

    // The order counts: whoever asks for the activity's intent during the super call must already
    // find the new one.
    expect(activity).toMatch(
      /fun onNewIntent\(intent: \S+\) \{\s+setIntent\(intent\)\s+super\.onNewIntent\(intent\)/,
    );
    // `[^}]*` cannot pass a closing brace, which keeps the match within the start of onCreate. The
    // old link must be gone before the super call starts everything else.
    expect(activity).toMatch(
      /fun onCreate\(savedInstanceState[^}]*\sforgetOldLink\(savedInstanceState\)[^}]*super\.onCreate/,
    );
    // Android hands over a saved state when it builds an activity anew, and null on a fresh start.
    expect(text(build, `${SOURCES}/OldLink.kt`)).toContain('if (savedInstanceState != null');
  });

  test('has one owner for each address of files, and the photos of web pages have theirs', async () => {
    const { providers } = await readManifests(appModules[build]);

    // Two providers with the same address would make the distinct list shorter than the full one.
    expect(distinct(providers.map(({ address }) => address ?? ''))).toHaveLength(providers.length);
    expect(providers.map(({ name }) => name)).toContain('.RNCWebViewFileProvider');
  });

  test("leaves the kits' ids behind when Android copies its data to a new phone", () => {
    // The name of the rules comes from the manifest itself. If the attribute is missing, the read
    // below looks for `undefined.xml` and throws.
    const rules = text(build, MANIFEST).match(/dataExtractionRules="@(xml\/\w+)"/)?.[1];

    // The lookahead refuses any include that follows, because one include makes Android copy just
    // what is listed. The path `.` stands for the whole domain.
    expect(text(build, `src/main/res/${rules}.xml`)).toMatch(
      /<device-transfer>(?!.*<include ).*<exclude domain="sharedpref" path="\."/s,
    );
  });

  test('reads from left to right, also on a phone in Arabic', () => {
    expect(text(build, MANIFEST)).toMatch(/<application [^>]*android:supportsRtl="false"/);
  });

  test('may open Google Pay', () => {
    expect(text(build, MANIFEST)).toMatch(/wallet\.api\.enabled" android:value="true"/);
  });

  test('stays light on a dark phone', () => {
    // The theme must descend from a light parent, and night mode must be set in the application's
    // onCreate, which runs before any activity is created.
    expect(text(build, 'src/main/res/values/styles.xml')).toMatch(/"AppTheme" parent="[\w.]+\.Light\./);
    expect(text(build, `${SOURCES}/MainApplication.kt`)).toMatch(
      /fun onCreate\(\) \{[^}]*setDefaultNightMode\(\S*MODE_NIGHT_NO\)/,
    );
  });
});

test.each([
  ['without keys', '.ReactNativeFirebaseMessagingService'],
  ['with keys', 'com.braze.push.BrazeFirebaseMessagingService'],
] as const)('%s, pushes go to %s', async (build, service) => {
  // Two services that tie for the highest priority would both be listed, and fail this too.
  expect((await readManifests(appModules[build])).pushReceivers).toEqual([service]);
});

test.each([
  ['without keys', undefined],
  ['with keys', 'maps-key'],
] as const)("%s, the manifest's key for the map is %s", (build, key) => {
  const manifest = text(build, MANIFEST);

  // Without keys the entry itself must be absent: an empty value would give an empty string, not
  // undefined.
  expect(manifest.match(/geo\.API_KEY" android:value="([^"]*)"/)?.[1]).toBe(key);
});

test('updates are asked for by their channel, without which the service refuses', () => {
  expect(text('with keys', MANIFEST)).toMatch(
    /REQUEST_HEADERS_KEY" android:value="[^"]*expo-channel-name[^"]*production/,
  );
});

test('Braze starts with the app only where it has keys', () => {
  // Allows exactly one line between the exclusion and the call, so the exclusion is known to be
  // set before the modules are gathered.
  const exclusion = /exclude = \['@braze\/expo-plugin'\]\n[^\n]*\nexpoAutolinking\.useExpoModules/;

  expect(text('without keys', '../settings.gradle')).toMatch(exclusion);
  expect(text('with keys', '../settings.gradle')).not.toContain('@braze/expo-plugin');
});

test("Braze passes the pushes of others on to Firebase's service", () => {
  const settings = text('with keys', 'src/main/res/values/braze.xml');

  expect(settings).toContain('fallback_firebase_cloud_messaging_service_enabled">true<');
  expect(settings).toContain(
    'classpath">io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService<',
  );
});

test.each([
  ['mdpi', 1],
  ['xxxhdpi', 4],
])("the %s launch picture fills Android's circle of 96 dp and stays within it", (density, pixelsPerDp) => {
  const { width, height, data }: { width: number; height: number; data: Buffer } = PNG.sync.read(
    read('without keys', `src/main/res/drawable-${density}/splashscreen_logo.png`),
  );
  // The top left pixel serves as the background, its four channels read as one number.
  const background = data.readUInt32BE(0);

  let reach = 0;
  for (let pixel = 0; pixel < width * height; pixel++) {
    if (data.readUInt32BE(pixel * 4) === background) continue;
    // Measures from the middle of a pixel: in a picture 10 wide, pixel 23 lies at 3.5 across and
    // 2.5 down.
    const [x, y] = [(pixel % width) + 0.5, Math.floor(pixel / width) + 0.5];
    // Dividing by the density gives dp, so one pair of limits fits both pictures: 352 pixels at 4
    // per dp are 88 dp.
    reach = Math.max(reach, Math.hypot(x - width / 2, y - height / 2) / pixelsPerDp);
  }

  // These are distances from the centre, so radii. A blank picture leaves `reach` at 0 and fails
  // here.
  expect(reach).toBeGreaterThan(80);
  expect(reach).toBeLessThan(96);
});

test('the share kit is mended: it hears which app was picked, and hands one picture over as one', () => {
  const source = (file: string) => readFileSync(require.resolve(`react-native-share/${file}`), 'utf8');
  const receiver = source('android/src/main/java/cl/json/social/TargetChosenReceiver.java');
  expect(receiver).toMatch(/intent\.setPackage\(/);
  expect(receiver).not.toMatch(/intent\.setClass\(/);
  // Takes the text after the function's name, so that `urls` elsewhere in the file does not count.
  // Were the name gone, this would be undefined and the next check would fail.
  const single = source('src/helpers/options.ts').split('function normalizeSingleShareOptions')[1];
  expect(single).toMatch(/return options/);
  expect(single).not.toMatch(/urls/);
});

test('the web view gives the camera only to pages that are opened for it', () => {
  const folder =
    '../../node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
  const source = (file: string) => readFileSync(path.join(__dirname, folder, file), 'utf8');
  const guards = source('RNCWebChromeClient.java').match(
    /!mAllowsProtectedMedia\) \{ request\.deny\(\); return; \}/g,
  );
  // One guard, not more: the mending runs again and again, and must not stack a second on the
  // first. No match gives null, which fails as well.
  expect(guards).toHaveLength(1);
  expect(source('RNCWebViewManagerImpl.kt')).toMatch(/run \{\s*val client = view\.webChromeClient/);
});

test('the advertising-id kit keeps the events that it holds back out of the log', () => {
  const kit = '@segment/analytics-react-native-plugin-advertising-id';
  // What Android bundles.
  const { 'react-native': folder } = require(`${kit}/package.json`);
  const source = readFileSync(
    require.resolve(`${kit}/${path.dirname(folder)}/AdvertisingIdPlugin.ts`),
    'utf8',
  );
  // Shows that the method is still there, without which the next check could pass on a file that
  // has moved on.
  expect(source).toMatch(/sendQueued\(\) \{/);
  expect(source).not.toMatch(/console\.\w+\([^)]*event/i);
});
