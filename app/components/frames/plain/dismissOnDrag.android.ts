/*
 * Chosen by the bundler for Android; a drag closes the keyboard.
 */
import type { ScrollViewProps } from 'react-native';

export const dismissOnDrag: ScrollViewProps['keyboardDismissMode'] = 'on-drag';
