/*
 * Fits events to Firebase's limits before they reach that destination. Nested properties are
 * flattened first, then names are cleaned and cut, then values; identify events use the tighter
 * limits.
 */
import type { AnalyticsEvent, DestinationPlugin, Properties } from '@/platform/analytics/types';

type Limits = { count: number; nameLength: number; valueLength: number };

const EVENT_NAME_LENGTH = 40;
const PARAMETERS: Limits = { count: 25, nameLength: 40, valueLength: 100 };
const USER_PROPERTIES: Limits = { count: 25, nameLength: 24, valueLength: 36 };

// Amplitude's session handling tracks these. Firebase counts its own sessions and refuses the first name.
const SESSION_EVENTS = ['session_start', 'session_end'];

/** Letters, digits and underscores, beginning with a letter but not with a prefix that Firebase reserves. */
const trimName = (name: string, length: number) =>
  name
    .replace(/\W/g, '_')
    .replace(/^([^a-z]|firebase_|google_|ga_)+/i, '')
    .slice(0, length);

/**
 * Arrays and dates are objects too, but must stay whole for toText instead of being flattened.
 */
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);

/** Firebase knows no nesting: `{ utm: { source } }` becomes `utm_source`. */
const flatten = (record: object, prefix = ''): [string, unknown][] =>
  Object.entries(record).flatMap(([name, value]) =>
    isRecord(value) ? flatten(value, `${prefix}${name}_`) : [[prefix + name, value]],
  );

/**
 * Nested arrays run together: [1, [2, 3]] becomes "1,2,3". A record gets here only from inside an
 * array, since flatten has opened the others. An invalid date gives an empty string.
 */
function toText(value: unknown): string {
  if (Array.isArray(value)) return value.map(toText).join(',');
  if (value instanceof Date) return value.toJSON() ?? '';
  return isRecord(value) ? JSON.stringify(value) : String(value);
}

function trim(record: Properties | undefined, limits: Limits): Properties {
  const trimmed = new Map<string, string | number>();
  for (const [rawName, value] of flatten(record ?? {})) {
    if (trimmed.size === limits.count) break;
    const name = trimName(rawName, limits.nameLength);
    // Skipped entries use up none of the count. Of two names that become equal, the first with a
    // usable value wins.
    if (!name || trimmed.has(name) || value == null) continue;
    // Numbers stay numbers, but NaN and the infinities are left out.
    if (typeof value !== 'number') trimmed.set(name, toText(value).slice(0, limits.valueLength));
    else if (Number.isFinite(value)) trimmed.set(name, value);
  }
  return Object.fromEntries(trimmed);
}

export class FirebaseTrimmingPlugin implements DestinationPlugin {
  readonly kit = 'firebase';

  execute(event: AnalyticsEvent): AnalyticsEvent | undefined {
    if (event.type === 'identify') return { ...event, traits: trim(event.traits, USER_PROPERTIES) };

    const properties = trim(event.properties, PARAMETERS);
    if (event.type === 'screen') return { ...event, properties };

    const name = trimName(event.event, EVENT_NAME_LENGTH);
    // Tested after trimming, so "session start" is dropped as well, and so is a name without any
    // letter, such as "360".
    return name && !SESSION_EVENTS.includes(name) ? { ...event, event: name, properties } : undefined;
  }
}
