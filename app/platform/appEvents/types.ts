export type AppEvents = {
  /** Never throws and is never waited for. */
  log(name: string, params: Record<string, unknown>): void;
};
