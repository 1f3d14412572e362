import { isInBuild } from '@/platform/isInBuild.android';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Facebook } from './types';

/** The kit takes its keys from the manifest, and merely loading it without them throws. */
function loadKit(): typeof import('react-native-fbsdk-next') | undefined {
  if (isInBuild('hasFacebookKeys')) return require('react-native-fbsdk-next');
  logSwitchedOff('Facebook', 'Facebook app id and client token');
  return undefined;
}

function requireKit() {
  const kit = loadKit();
  if (!kit) throw new Error('Facebook is switched off');
  return kit;
}

export const facebook: Facebook = {
  setGraphApiVersion: (version) => loadKit()?.Settings.setGraphAPIVersion(version),
  // The kit's call of this name does nothing on Android, where the advertising id is the switch.
  setAdvertiserTrackingEnabled: (enabled) => loadKit()?.Settings.setAdvertiserIDCollectionEnabled(enabled),

  logIn: async (permissions) => requireKit().LoginManager.logInWithPermissions(permissions),
  logOut: () => loadKit()?.LoginManager.logOut(),
  getLoginBehavior: async () => requireKit().LoginManager.getLoginBehavior(),
  setLoginBehavior: (behavior) => loadKit()?.LoginManager.setLoginBehavior(behavior),
  getAccessToken: async () => (await requireKit().AccessToken.getCurrentAccessToken())?.accessToken,

  // Through the kit, not `fetch`: monitoring records the addresses that we fetch, and this one holds the token.
  readGraph: ({ node, version, fields, accessToken }) =>
    new Promise((resolve, reject) => {
      const { GraphRequest, GraphRequestManager } = requireKit();
      const request = new GraphRequest(
        node,
        {
          version,
          parameters: { fields: { string: fields.join(',') }, access_token: { string: accessToken } },
        },
        (error, body) => (error ? reject(error) : resolve(body)),
      );
      new GraphRequestManager().addRequest(request).start();
    }),
};
