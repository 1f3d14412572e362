import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import Share, { Social } from 'react-native-share';
import { untilGivenUp } from '@/platform/untilGivenUp';
import { NO_INSTAGRAM, NO_TEXT_APP } from './missingApps';
import type { ShareResult, ShareSheet, ShareTargets, TextMessage } from './types';

// The kit would write a `data:` address to a folder that its file provider does not open to others.
const IN_OUR_CACHES = { useInternalStorage: true };

export const shareSheet: ShareSheet = {
  // May answer when the other app is picked, before that has read a file.
  async open(content) {
    const answer = Share.open({
      ...IN_OUR_CACHES,
      failOnCancel: false,
      excludedActivityTypes: ['com.apple.UIKit.activity.Message'],
      ...content,
    });
    // The kit forgets a sheet over which another share begins.
    const { success } = await untilGivenUp(answer, 1000, async () => ({ success: false, message: '' }));
    // The kit's own words, such as "CANCELED", are not for people.
    return { success, message: '' };
  },
};

/** Begins it as Android documents. Begun as a share, an app for texts would ask whom to write to. */
async function beginText({ recipient, message }: TextMessage): Promise<ShareResult> {
  const data = `smsto:${recipient}`;
  await startActivityAsync('android.intent.action.SENDTO', { data, extra: { sms_body: message } });
  return { success: true, message: '' };
}

/** For a missing app the kit would open the Play Store, and answer that all went well. */
async function shareIf(isThere: boolean, missing: string, share: () => Promise<ShareResult>) {
  if (!isThere) return { success: false, message: missing };
  const { success } = await share();
  return { success, message: '' };
}

export const shareTargets: ShareTargets = {
  textMessage: async (text) =>
    shareIf(await Linking.canOpenURL('sms:'), NO_TEXT_APP, () =>
      text.url ? Share.shareSingle({ ...IN_OUR_CACHES, ...text, social: Social.Sms }) : beginText(text),
    ),
  async instagramStories(story) {
    const { isInstalled } = await Share.isPackageInstalled('com.instagram.android');
    return shareIf(isInstalled, NO_INSTAGRAM, () =>
      Share.shareSingle({ ...story, social: Social.InstagramStories }),
    );
  },
};
