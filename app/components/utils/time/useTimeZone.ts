import { useSyncExternalStore } from 'react';
import { device } from '@/platform/device';

/** The device's zone, for times that stay on the screen: a flight changes them. Absent as for every `Zone`. */
export const useTimeZone = () => useSyncExternalStore(device.onTimeZoneChange, device.timeZone);
