import { MISSING_IN_EVENTS } from './otherServer';

/** What a live message may leave out. */
export const thinOutEvent = (data: unknown): unknown =>
  JSON.parse(JSON.stringify(data, (name, value) => (MISSING_IN_EVENTS.includes(name) ? undefined : value)));
