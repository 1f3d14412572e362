/*
 * Rebuilds the traits of an identify event, or the properties of another, with names and values
 * that fit Braze. The functions for a value and for a record call each other, so nested records
 * and lists follow the same rules. The incoming event is copied and stays as it was.
 */
import type { AnalyticsEvent, DestinationPlugin, Properties } from '@/platform/analytics/types';

const MAX_TEXT_LENGTH = 255;

/** Gives nothing for a value that Braze has no type for. */
function sanitizeValue(value: unknown): unknown {
  if (typeof value === 'string') return value.slice(0, MAX_TEXT_LENGTH);
  if (typeof value === 'boolean' || Number.isFinite(value)) return value;
  // An invalid date gives null here, which becomes undefined so that its entry is dropped.
  if (value instanceof Date) return value.toJSON() ?? undefined;
  if (Array.isArray(value)) return value.map(sanitizeValue).filter((item) => item !== undefined);
  if (typeof value === 'object' && value !== null) return sanitize(value);
  return undefined;
}

function sanitize(record: object = {}): Properties {
  const sanitized: Properties = {};
  for (const [rawName, rawValue] of Object.entries(record)) {
    // Names that begin with a dollar sign are Braze's own.
    const name = rawName.replace(/^\$+/, '').slice(0, MAX_TEXT_LENGTH);
    const value = sanitizeValue(rawValue);
    // A name made of dollar signs alone is empty by now and is dropped, while the values false and
    // 0 are kept.
    if (name && value !== undefined) sanitized[name] = value;
  }
  return sanitized;
}

export class SanitizedBrazePlugin implements DestinationPlugin {
  readonly kit = 'braze';

  execute(event: AnalyticsEvent): AnalyticsEvent {
    return event.type === 'identify'
      ? { ...event, traits: sanitize(event.traits) }
      : { ...event, properties: sanitize(event.properties) };
  }
}
