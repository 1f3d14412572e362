/**
 * The make-believe phone behind our own layers: how its facilities answer (`set`), what happens to it (`emit`)
 * and what its facilities were told (`calls`). In a browser it is `lagunexSimulator` in the console.
 */

/** Each layer adds the answers it can give, in its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the layers
export interface SimulatorSettings {}

/** Each layer adds what can happen to it from outside, in its own file: the event's name and what it brings. */
export interface SimulatorEvents {
  /** Layers take away what they still show. */
  reset: undefined;
}

export type SimulatorCall = { facility: string; action: string; details?: unknown };

const CALLS_KEPT = 500;

type Host = { lagunexSimulatorSettings?: Partial<SimulatorSettings>; lagunexSimulator?: unknown };
const host = globalThis as Host;

// A journey leaves its settings on the page before the app loads.
let settings: Partial<SimulatorSettings> = host.lagunexSimulatorSettings ?? {};
let calls: SimulatorCall[] = [];
const listeners = new Set<{ event: string; listener(payload: never): void }>();

export const simulator = {
  get: <Key extends keyof SimulatorSettings>(key: Key) => settings[key],
  set(changes: Partial<SimulatorSettings>) {
    settings = { ...settings, ...changes };
  },
  on<Event extends keyof SimulatorEvents>(event: Event, listener: (payload: SimulatorEvents[Event]) => void) {
    const entry = { event, listener };
    listeners.add(entry);
    return () => void listeners.delete(entry);
  },
  emit<Event extends keyof SimulatorEvents>(event: Event, payload: SimulatorEvents[Event]) {
    for (const entry of [...listeners]) if (entry.event === event) entry.listener(payload as never);
  },
  record(facility: string, action: string, details?: unknown) {
    calls.push({ facility, action, details });
    if (calls.length > CALLS_KEPT) calls.shift();
  },
  calls: (facility: string, action?: string) =>
    calls.filter((call) => call.facility === facility && (action === undefined || call.action === action)),
  reset() {
    settings = {};
    calls = [];
    simulator.emit('reset', undefined);
  },
};

host.lagunexSimulator = simulator;
