/*
 * Lists the answers that PillSelector can draw for each access question, in the order shown; the
 * label is for the host, and the value is the server's own enum member.
 */
import type { EntryMethod, HostInteractionSettings, ShareAccessTiming } from '@/core/graphql/generated';
import type { PillOption } from './PillSelector';

export const addressTimings: PillOption<ShareAccessTiming>[] = [
  { value: 'Immediately', label: 'Upon booking confirmation', icon: 'calendar-check' },
  { value: 'TwentyFourHoursBefore', label: 'Upon guest check in', icon: 'clock-countdown' },
];

/**
 * The enum also has 'MayGreet'. A setting without an entry here checks neither pill.
 */
export const checkInOptions: PillOption<HostInteractionSettings>[] = [
  { value: 'WillGreet', label: 'Someone will check them in', icon: 'hand-waving' },
  { value: 'WillNotGreet', label: 'Follow self serve instructions', icon: 'key' },
];

export const entryMethods: PillOption<EntryMethod>[] = [
  { value: 'SideGate', label: 'Side entrance', icon: 'door-open' },
  { value: 'FrontDoor', label: 'Front Door', icon: 'house-line' },
];
