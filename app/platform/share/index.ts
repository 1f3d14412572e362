/*
 * Simulates sharing where there is no phone. Each call is recorded, a target whose app is set as
 * missing is refused, and the rest get their answer from a setting, a panel in the browser or, in
 * a test, plain success. The sheet reports whether something was shared, while the targets report
 * success unless the share fails outright.
 */
import { simulator } from '@/platform/simulator';
import { NO_FACEBOOK, NO_INSTAGRAM, NO_TEXT_APP } from './missingApps';
import type { Outgoing } from './showSharePanel';
import type { ShareAnswer, ShareResult, ShareSheet, ShareTargets } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How the share sheet and the other apps answer. Unset, a browser asks and a test shares. */
    shareAnswer: ShareAnswer;
    /** False for a phone without an app for text messages. */
    hasTextApp: boolean;
    /**
     * Only an explicit false means missing; unset counts as installed.
     */
    hasInstagram: boolean;
    hasFacebook: boolean;
  }
}

const SUCCESS: ShareResult = { success: true, message: '' };

/**
 * The setting wins even in a browser, so a panel appears only when nothing has been set.
 */
async function ask(outgoing: Outgoing): Promise<ShareAnswer> {
  const answer = simulator.get('shareAnswer');
  if (answer) return answer;
  if (typeof document === 'undefined') return 'shared';
  // Loaded on demand, so it is fetched only when a panel is needed.
  const { showSharePanel } = await import('./showSharePanel');
  return showSharePanel(outgoing);
}

/**
 * "failed" rejects. An answer other than "shared" resolves without success and with an empty
 * message, as there is nothing to explain.
 */
async function share(outgoing: Outgoing): Promise<ShareResult> {
  const answer = await ask(outgoing);
  if (answer === 'failed') throw new Error('Nothing could be shared. Please try again.');
  return answer === 'shared' ? SUCCESS : { success: false, message: '' };
}

/** A phone only knows that it has opened the other app, and never hears who then sends or posts nothing. */
async function handOver(outgoing: Outgoing) {
  // The result is dropped on purpose: a closed panel still becomes a success, but the error for
  // "failed" passes through.
  await share(outgoing);
  return SUCCESS;
}

export const shareSheet: ShareSheet = {
  async open(content) {
    simulator.record('share', 'open', content);
    const result = await share({ to: 'anyone', ...content });
    // Closing rejects only for callers that ask for it with `failOnCancel`; others get `success:
    // false`.
    if (!result.success && content.failOnCancel) throw new Error('The share sheet was closed.');
    return result;
  },
};

export const shareTargets: ShareTargets = {
  async textMessage(text) {
    // Recorded before the check for the app, so a refused attempt shows up as well.
    simulator.record('share', 'textMessage', text);
    if (simulator.get('hasTextApp') === false) return { success: false, message: NO_TEXT_APP };
    return handOver({ to: 'textMessage', ...text });
  },
  async instagramStories(story) {
    simulator.record('share', 'instagramStories', story);
    if (simulator.get('hasInstagram') === false) return { success: false, message: NO_INSTAGRAM };
    // A story has no message of its own, so its link takes that place and its background serves as
    // the picture.
    return handOver({ to: 'instagramStories', message: story.attributionURL, url: story.backgroundImage });
  },
  async facebook(post) {
    simulator.record('share', 'facebook', post);
    if (simulator.get('hasFacebook') === false) return { success: false, message: NO_FACEBOOK };
    return handOver({ to: 'facebook', message: post.message });
  },
  async instagram(post) {
    simulator.record('share', 'instagram', post);
    if (simulator.get('hasInstagram') === false) return { success: false, message: NO_INSTAGRAM };
    return handOver({ to: 'instagram', message: post.message, url: post.url });
  },
};
