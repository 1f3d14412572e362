import { Linking } from 'react-native';
import { shareTargets } from '@/platform/share';
import type { Links } from './types';

const NEW_TEXT = /^sms:([^?]*)\?body=(.*)$/;

export const links: Links = {
  getInitialLink: async () => (await Linking.getInitialURL()) ?? null,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  async open(url) {
    const [, recipient, body] = NEW_TEXT.exec(url) ?? [];
    if (recipient === undefined || body === undefined) return Linking.openURL(url);
    // Android's own app for texts would cut such a body off at its first "&", and so most of a link.
    await shareTargets.textMessage({ recipient, message: decodeURIComponent(body) });
  },
};
