/*
 * Answers a host's questions about the message templates of a listing and saves changes to them.
 * Reads of a listing's templates pass through ownTemplates, which checks ownership before it
 * filters the world's shared list, and come out through describe, or through describeStandard for
 * an event that has no template yet. Saves change the stored objects in place or push a new one,
 * so the next read shows them at once. saveMessageTemplate keeps a listing from getting a second
 * template for the same event.
 */
import { type Context, type Resolvers, refuse } from '../context';
import { requireOwnListing } from '../data/access';
import { templateEvents } from '../data/tables/messageTemplates';
import { nextId } from '../data/World';
import { readText } from '../messages/readText';
import type { Nullable } from '../search/Visit';
import {
  type EventType,
  eventTypes,
  type MessageTemplate,
  messageTemplatesOf,
} from '../templates/messageTemplates';
import { variables } from '../templates/variables';

type OfListing = { input: { listingId: number } };
type SwitchInput = { listingId: number; eventName: EventType; isEnabled: boolean };

function ownTemplates(listingId: number, context: Context): MessageTemplate[] {
  requireOwnListing(context, listingId);
  return messageTemplatesOf(context.world).filter((template) => template.listingId === listingId);
}

function describe({ id, listingId, event, title, text, icon, isEnabled, ...times }: MessageTemplate) {
  // A template without an event has no standard to lean on, so its title can fall back to
  // 'Message' and its icon to 'chat'. With an event, the event's icon wins over the stored one.
  // The rest property carries each remaining field of the template into the answer.
  const standard = event && templateEvents[event];
  return {
    id,
    listingId,
    eventName: event,
    messageTitle: title ?? standard?.title,
    messageContent: text,
    isConfigured: true,
    enabled: isEnabled,
    title: title ?? standard?.title ?? 'Message',
    eventDescription: standard?.description,
    icon: standard?.icon ?? icon ?? 'chat',
    ...times,
  };
}

/** What an event has to say until the host changes it. */
function describeStandard(listingId: number, event: EventType) {
  const { title, description, icon, text } = templateEvents[event];
  return {
    listingId,
    eventName: event,
    messageTitle: title,
    messageContent: text,
    isConfigured: false,
    enabled: false,
    title,
    eventDescription: description,
    icon,
  };
}

export const resolvers: Resolvers = {
  Query: {
    listingMessageTemplates(_root, { input: { listingId } }: OfListing, context) {
      const templates = ownTemplates(listingId, context);
      const forEvents = eventTypes.map((event) => {
        // Each event type gives one row, in the order of eventTypes, and templates without an
        // event follow in stored order.
        const own = templates.find((template) => template.event === event);
        return own ? describe(own) : describeStandard(listingId, event);
      });
      return [...forEvents, ...templates.filter(({ event }) => !event).map(describe)];
    },

    listingMessageTemplate(_root, { input }: { input: { id: string } }, context) {
      const template = messageTemplatesOf(context.world).find(({ id }) => id === Number(input.id));
      // The template's own listing decides whose it is, so ownTemplates is called here for its
      // ownership check. An id that is unknown or not a number finds no template and gives null.
      const own = template && ownTemplates(template.listingId, context).includes(template);
      return own ? describe(template) : null;
    },

    listingMessageTemplatesForChat: (_root, { input }: OfListing, context) =>
      ownTemplates(input.listingId, context).map(describe),

    automatedMessageEventTypes: () =>
      eventTypes.map((eventType) => {
        const { title, description } = templateEvents[eventType];
        return { eventType, eventName: title, eventDescription: description, isDefault: true };
      }),

    automatedMessageVariables: () => variables,
  },

  Mutation: {
    saveListingMessageTemplate(_root, { input }: { input: SaveInput }, context) {
      requireOwnListing(context, input.listingId);
      return describe(saveMessageTemplate(input, context));
    },

    saveAutomatedMessageContent(
      _root,
      { input: { listingId, eventName, isEnabled } }: { input: SwitchInput },
      context,
    ) {
      const own = ownTemplates(listingId, context).find(({ event }) => event === eventName);
      if (!own) refuse('Please write this message first.');
      Object.assign(own, { isEnabled, updatedAt: context.now() });
      // The id in this answer is the listing's, not the template's.
      return { id: listingId, eventName, isEnabled };
    },
  },
};

type SaveInput = { listingId: number; messageContent: string; enabled: boolean } & Nullable<{
  eventName: EventType;
  id: string;
  messageTitle: string;
}>;

/** For a listing's own host, which is the caller's question. */
function saveMessageTemplate(input: SaveInput, { world, now }: Context): MessageTemplate {
  const { listingId } = input;
  const text = readText(input.messageContent);
  const templates = messageTemplatesOf(world).filter((template) => template.listingId === listingId);
  const known = templates.find(({ id }) => id === Number(input.id));
  if (input.id && !known) refuse("We couldn't find this template.");
  const event = input.eventName ?? known?.event ?? null;
  // A save without an id for an event that already has a template overwrites that one instead of
  // adding a second. With an id, moving a template to an event that another one holds is refused.
  const sameEvent = event ? templates.find((template) => template.event === event) : undefined;
  if (known && sameEvent && sameEvent !== known) refuse('This listing already has a message for this event.');

  // A blank title keeps the earlier one, and a template without an event is stored switched off
  // whatever the input says.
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
