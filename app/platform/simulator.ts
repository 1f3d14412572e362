/**
 * The make-believe phone behind our own layers: how its facilities answer, and what they were told.
 * Tests and journeys set the first and read the second; in a browser it is `lagunexSimulator` in the console.
 */

/** Each layer adds the answers it can give, in its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the layers
export interface SimulatorSettings {}

export type SimulatorCall = { facility: string; action: string; details?: unknown };

const CALLS_KEPT = 500;

type Host = { lagunexSimulatorSettings?: Partial<SimulatorSettings>; lagunexSimulator?: unknown };
const host = globalThis as Host;

// A journey leaves its settings on the page before the app loads.
let settings: Partial<SimulatorSettings> = host.lagunexSimulatorSettings ?? {};
let calls: SimulatorCall[] = [];

export const simulator = {
  get: <Key extends keyof SimulatorSettings>(key: Key) => settings[key],
  set(changes: Partial<SimulatorSettings>) {
    settings = { ...settings, ...changes };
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
  },
};

host.lagunexSimulator = simulator;
