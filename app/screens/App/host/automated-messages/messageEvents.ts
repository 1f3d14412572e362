import type { AutomatedMessageEventType } from '@/core/enums/messages';
import type { ListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';

/** The events for which a host can write a message of their own. */
export const CREATABLE_EVENT_TYPES: readonly AutomatedMessageEventType[] = [
  'BEFORE_RESERVATION_2H',
  'BEFORE_RESERVATION_24H',
  'BOOKING_COMPLETION',
];

type EventType = AutomatedMessageEventType | null | undefined;

/** Whether the marketplace brings the message of this event, which the host can only set up and change. */
export const isFixedTriggerType = (event: EventType) => !!event && !CREATABLE_EVENT_TYPES.includes(event);

/** A text that is switched off is in use, too: a new one for its event would take its place. */
export const findEventsInUse = (templates: readonly ListingMessageTemplate[]) =>
  templates.filter(({ enabled, isConfigured }) => enabled || isConfigured).map(({ eventName }) => eventName);
