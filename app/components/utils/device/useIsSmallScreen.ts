/*
 * Tells a component whether the window is small, and redraws it when the size changes.
 */
import { useWindowDimensions } from 'react-native';
import { isSmallScreen } from './screenSizes';

export const useIsSmallScreen = () => isSmallScreen(useWindowDimensions());
