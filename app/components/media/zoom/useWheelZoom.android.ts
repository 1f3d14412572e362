/*
 * Does nothing on Android: no wheel listener is attached there.
 */
import type { UseWheelZoom } from './WheelZoom';

export const useWheelZoom: UseWheelZoom = () => {};
