/*
 * Reads the whole screen's height once, when the module loads.
 */
import { Dimensions } from 'react-native';

export const screenHeight = Dimensions.get('screen').height;
