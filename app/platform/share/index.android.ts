import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  // Android answers as soon as its sheet is up, and never tells whether the text was sent.
  async open({ message = '' }) {
    const { action } = await Share.share({ message });
    return { success: action === Share.sharedAction, message: '' };
  },
};
