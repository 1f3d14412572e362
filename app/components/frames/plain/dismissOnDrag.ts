import type { ScrollViewProps } from 'react-native';

/** A browser takes any scroll for a drag, also the one that brings a focused field into sight. */
export const dismissOnDrag: ScrollViewProps['keyboardDismissMode'] = 'none';
