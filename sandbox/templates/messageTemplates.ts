import { areaState } from '../data/areaState';
import { demoUser, listingsOfHost } from '../data/lookups';
import { quickReplies, templateEvents } from '../data/tables/messageTemplates';
import { DAY, shifted } from '../data/time';
import { nextId } from '../data/World';

export type EventType = keyof typeof templateEvents;
export const eventTypes = Object.keys(templateEvents) as EventType[];

/** A text that a host has written or changed. */
export interface MessageTemplate {
  id: number;
  listingId: number;
  /** It is sent by itself when this comes about. At most one a listing. */
  event: EventType | null;
  title: string | null;
  text: string;
  icon: string | null;
  isEnabled: boolean;
  createdAt: Date;
  updatedAt: Date;
}

export const messageTemplatesOf = areaState((world): MessageTemplate[] =>
  listingsOfHost(world, demoUser(world, 'host').id).flatMap(({ id: listingId }) =>
    quickReplies.map((reply) => {
      const at = shifted(world.createdAt, -30 * DAY);
      const fixed = { event: null, isEnabled: false, createdAt: at, updatedAt: at };
      return { ...reply, ...fixed, id: nextId(world, 'messageTemplate'), listingId };
    }),
  ),
);
