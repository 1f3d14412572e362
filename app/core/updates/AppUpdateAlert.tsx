import { useEffect, useState } from 'react';
import type { GetAppMinimumVersionQuery, GetAppMinimumVersionQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { systemAlert } from '@/platform/systemAlert';
import { CodepushEvt } from './CodepushEvt';
import { getAppUpdateURL } from './getAppUpdateURL';
import { isVersionBelow } from './isVersionBelow';
import { logCodepush } from './logCodepush';

const RAISE_AGAIN_MS = 250;

const appMinimumVersionQuery: TypedDocumentNode<
  GetAppMinimumVersionQuery,
  GetAppMinimumVersionQueryVariables
> = gql`
  query GetAppMinimumVersion {
    getAppMinimumVersionV2 { minimum_app_version { text_value } }
  }
`;

/** Blocks an app that is older than the server allows, until it is upgraded in the store. */
export function AppUpdateAlert() {
  const [minimumVersion, setMinimumVersion] = useState<string | null>();
  useQuery(appMinimumVersionQuery, {
    // The settings have no id: in the cache, this answer and the days delay would push each other out.
    fetchPolicy: 'no-cache',
    context: ownErrors.context,
    onCompleted: (data) => setMinimumVersion(data.getAppMinimumVersionV2?.minimum_app_version?.text_value),
  });

  useEffect(() => {
    const currentVersion = device.appVersion();
    if (minimumVersion && isVersionBelow(currentVersion, minimumVersion))
      return blockApp({ currentVersion, minimumVersion });
  }, [minimumVersion]);

  return null;
}

/** Keeps the alert up, however it was closed. Returns the way to stop. */
function blockApp(versions: { currentVersion: string; minimumVersion: string }) {
  let isBlocking = true;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function raiseAgain() {
    clearTimeout(timer);
    if (isBlocking) timer = setTimeout(raise, RAISE_AGAIN_MS);
  }

  function openStore() {
    logCodepush(CodepushEvt.StoreRedirect, { ...versions, platform: 'android' });
    // Where no store opens, the alert that returns is all there is to say.
    links.open(getAppUpdateURL()).catch(() => {});
    raiseAgain();
  }

  function raise() {
    logCodepush(CodepushEvt.BinaryBlockShown, versions);
    systemAlert.show(
      'Update Required',
      'Please update the app to continue using it.',
      [{ text: 'Update', onPress: openStore }],
      // Though it cannot be cancelled, any other alert dismisses it by taking its place.
      { cancelable: false, onDismiss: raiseAgain },
    );
  }

  raise();
  return () => {
    isBlocking = false;
    clearTimeout(timer);
  };
}
