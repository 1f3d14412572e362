import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

const readName = () => getCalendars()[0].timeZone ?? undefined;

let latest = readName();
let moved: string | undefined;
const listeners = new Set<() => void>();

/** A formatter throws for a zone that the engine has no clocks for. */
function isKnown(name: string) {
  try {
    return !!new Intl.DateTimeFormat('en-US', { timeZone: name });
  } catch {
    return false;
  }
}

AppState.addEventListener('change', (state) => {
  const name = state === 'active' ? readName() : undefined;
  if (!name || name === latest || !isKnown(name)) return;
  latest = name;
  moved = name;
  for (const notify of [...listeners]) notify();
});

/** Until the phone has moved, the engine's own clocks are right, and faster than a named zone's. */
export const getTimeZone = () => moved;

export function onTimeZoneChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
