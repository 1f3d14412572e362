/*
 * Reads the Android manifests of the app and of those dependencies that have one, and boils them
 * down to plain lists of permissions, queries, providers and push services. The parser gives each
 * element as an object with its attributes under `$` and its children in arrays by tag, which
 * `nameOf` and `childrenOf` walk without minding gaps. Permissions, services and providers first
 * pass `withoutRemoved`, which needs the elements of all manifests together.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { XML } from 'expo/config-plugins';
import { root } from '../lib/workspace';

type Element = { $?: Record<string, string> } & { [Tag in ChildTag]?: Element[] };
type ChildTag =
  | 'action'
  | 'application'
  | 'data'
  | 'intent'
  | 'intent-filter'
  | 'package'
  | 'provider'
  | 'queries'
  | 'service'
  | 'uses-permission';

const MANIFEST = 'src/main/AndroidManifest.xml';

const nameOf = (element?: Element) => element?.$?.['android:name'] ?? '';
const childrenOf = (elements: Element[], tag: ChildTag) => elements.flatMap((element) => element[tag] ?? []);

/**
 * A removal in one manifest strikes that name from all: if a kit asks for a permission and the app
 * lists it with `tools:node="remove"`, both entries go, the marker included.
 */
function withoutRemoved(elements: Element[]) {
  const removed = elements.filter(({ $ }) => $?.['tools:node'] === 'remove').map(nameOf);
  return elements.filter((element) => !removed.includes(nameOf(element)));
}

/**
 * The app's manifest and those of the installed kits, as Gradle would join them.
 * The libraries that Gradle downloads bring manifests too, which cannot be seen from here.
 */
export async function readManifests(appModule: string) {
  const kits = Object.keys(require(path.join(root, 'package.json')).dependencies);
  const files = [appModule, ...kits.map((kit) => path.join(root, 'node_modules', kit, 'android'))]
    .map((folder) => path.join(folder, MANIFEST))
    .filter((file) => existsSync(file));
  const manifests = await Promise.all(
    files.map(async (file) => (await XML.readXMLAsync({ path: file })).manifest as Element),
  );
  const queries = childrenOf(manifests, 'queries');

  const applications = childrenOf(manifests, 'application');

  // Keeps one entry for each matching filter, with its service's name. A filter without a priority
  // counts as 0, as on Android.
  const pushFilters = withoutRemoved(childrenOf(applications, 'service')).flatMap((service) =>
    childrenOf([service], 'intent-filter')
      .filter(({ action }) => nameOf(action?.[0]) === 'com.google.firebase.MESSAGING_EVENT')
      .map(({ $ }) => ({ service: nameOf(service), priority: Number($?.['android:priority'] ?? 0) })),
  );
  // With no filters at all this is -Infinity, and `pushReceivers` comes out empty.
  const highest = Math.max(...pushFilters.map(({ priority }) => priority));

  // An intent is written as its action and first scheme, such as `android.intent.action.VIEW
  // https`, or as the action alone. Permissions lose just the prefix `android.permission.`; others
  // keep their full name.
  return {
    permissions: withoutRemoved(childrenOf(manifests, 'uses-permission')).map((permission) =>
      nameOf(permission).replace(/^android\.permission\./, ''),
    ),
    queries: [
      ...childrenOf(queries, 'intent').map(({ action, data }) =>
        [nameOf(action?.[0]), data?.[0]?.$?.['android:scheme']].filter(Boolean).join(' '),
      ),
      ...childrenOf(queries, 'package').map(nameOf),
      ...childrenOf(queries, 'provider').map(({ $ }) => $?.['android:authorities'] ?? ''),
    ],
    providers: withoutRemoved(childrenOf(applications, 'provider')).map((provider) => ({
      name: nameOf(provider),
      address: provider.$?.['android:authorities'],
    })),
    /** More than one is a tie, which the order of the kits would decide. */
    pushReceivers: pushFilters.filter(({ priority }) => priority === highest).map(({ service }) => service),
  };
}
