/*
 * Fits React Native's Linking to the Links type, turning the subscription to later links into a
 * function that ends it.
 */
import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  getInitialLink: async () => (await Linking.getInitialURL()) ?? null,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
};
