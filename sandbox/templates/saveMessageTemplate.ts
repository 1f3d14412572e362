/*
 * Changes a listing's message template or adds one, keeping at most one for an event. A given id
 * picks the template; without one, a template already tied to the event is overwritten, and a new
 * one is added only when there is neither.
 */
import { type Context, refuse } from '../context';
import { nextId } from '../data/World';
import { readText } from '../messages/readText';
import type { Nullable } from '../search/Visit';
import { type EventType, type MessageTemplate, messageTemplatesOf } from './messageTemplates';

export type SaveInput = { listingId: number; messageContent: string; enabled: boolean } & Nullable<{
  eventName: EventType;
  id: string;
  messageTitle: string;
}>;

/** For a listing's own host, which is the caller's question. */
export function saveMessageTemplate(input: SaveInput, { world, now }: Context): MessageTemplate {
  const { listingId } = input;
  const text = readText(input.messageContent);
  const templates = messageTemplatesOf(world).filter((template) => template.listingId === listingId);
  const known = templates.find(({ id }) => id === Number(input.id));
  if (input.id && !known) refuse("We couldn't find this template.");
  // Leaving the event out keeps the stored one, so saving can't untie a template from its event.
  const event = input.eventName ?? known?.event ?? null;
  const sameEvent = event ? templates.find((template) => template.event === event) : undefined;
  if (known && sameEvent && sameEvent !== known) refuse('This listing already has a message for this event.');

  // A blank title falls back to the stored one. Without an event nothing would set the message
  // off, so it is stored as switched off.
  const changes = {
    event,
    title: input.messageTitle?.trim() || known?.title || sameEvent?.title || null,
    text,
    isEnabled: input.enabled && event !== null,
    updatedAt: now(),
  };
  const former = known ?? sameEvent;
  if (former) return Object.assign(former, changes);
  const added = {
    ...changes,
    id: nextId(world, 'messageTemplate'),
    listingId,
    icon: null,
    createdAt: now(),
  };
  messageTemplatesOf(world).push(added);
  return added;
}
