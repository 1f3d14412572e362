import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import Share, { Social } from 'react-native-share';
import { untilGivenUp } from '@/platform/untilGivenUp';
import { NO_FACEBOOK, NO_INSTAGRAM, NO_TEXT_APP } from './missingApps';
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

/** Opens the app for texts in the way that Android documents. Given a share, that app would ask whom to write to. */
async function beginText(text: TextMessage): Promise<ShareResult> {
  const sent = { success: true, message: '' };
  const begun = startActivityAsync('android.intent.action.SENDTO', {
    data: `smsto:${text.recipient}`,
    extra: { sms_body: text.message },
  });
  try {
    // The kit misses the end of a text whose app answers at once, as one with a task of its own does.
    await untilGivenUp<unknown>(begun, 1000, async () => sent);
    return sent;
  } catch (error) {
    // After such a miss, it opens no other until the app is restarted.
    if ((error as { code?: string }).code !== 'E_ACTIVITY_ALREADY_STARTED') throw error;
    return Share.shareSingle({ ...text, social: Social.Sms });
  }
}

/** For a missing app the kit would open the Play Store, and answer that all went well. */
async function shareIf(isThere: boolean, missing: string, share: () => Promise<ShareResult>) {
  if (!isThere) return { success: false, message: missing };
  const { success } = await share();
  return { success, message: '' };
}

const has = async (app: string) => (await Share.isPackageInstalled(app)).isInstalled;

export const shareTargets: ShareTargets = {
  textMessage: async (text) =>
    shareIf(await Linking.canOpenURL('sms:'), NO_TEXT_APP, () =>
      text.url ? Share.shareSingle({ ...IN_OUR_CACHES, ...text, social: Social.Sms }) : beginText(text),
    ),
  instagramStories: async (story) =>
    shareIf(await has('com.instagram.android'), NO_INSTAGRAM, () =>
      Share.shareSingle({ ...story, social: Social.InstagramStories }),
    ),
  facebook: async (post) =>
    shareIf(await has('com.facebook.katana'), NO_FACEBOOK, () =>
      Share.shareSingle({ ...post, social: Social.Facebook }),
    ),
  instagram: async (post) =>
    shareIf(await has('com.instagram.android'), NO_INSTAGRAM, () =>
      Share.shareSingle({ ...post, social: Social.Instagram }),
    ),
};
