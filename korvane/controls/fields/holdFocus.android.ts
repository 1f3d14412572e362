import type { View } from 'react-native';

/** The screen reader stays on a button that becomes disabled. */
export function holdFocus(_group: View | null) {}
