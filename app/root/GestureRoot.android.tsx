/*
 * Gives Android the gesture library's own root view, unchanged.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export const GestureRoot = GestureHandlerRootView;
