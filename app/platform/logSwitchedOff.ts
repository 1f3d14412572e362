const logged = new Set<string>();

/** Says once why a facility does nothing in this build. */
export function logSwitchedOff(facility: string, missing: string) {
  if (logged.has(facility)) return;
  logged.add(facility);
  console.warn(`${facility} is switched off: this build has no ${missing}.`);
}
