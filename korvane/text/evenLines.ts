import type { TextStyle } from 'react-native';

/** The browser's word for a balanced `textBreakStrategy`: lines of about the same length. */
export const evenLines = { textWrap: 'balance' } as TextStyle;
