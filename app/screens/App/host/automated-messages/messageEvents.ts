import type { AutomatedMessageEventType } from '@/core/enums/messages';

/** The events for which a host can write a message of their own. */
export const CREATABLE_EVENT_TYPES: readonly AutomatedMessageEventType[] = [
  'BEFORE_RESERVATION_2H',
  'BEFORE_RESERVATION_24H',
  'BOOKING_COMPLETION',
];

type EventType = AutomatedMessageEventType | null | undefined;

/** Whether the marketplace brings the message of this event, which the host can only set up and change. */
export const isFixedTriggerType = (event: EventType) => !!event && !CREATABLE_EVENT_TYPES.includes(event);
