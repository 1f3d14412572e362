// What the phone has beyond ES2022 and React Native's types. Add only what Hermes or Expo really provides.

declare function btoa(text: string): string;

/** Lets a promise's `resolve` be the handler. */
declare function setTimeout(handler: (nothing: undefined) => void, timeout: number): number;

declare function queueMicrotask(callback: () => void): void;

/** Absent on the phone: only for reading as `globalThis.location?.…`. */
declare var location: { origin: string } | undefined;

interface Array<T> {
  findLast(predicate: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(predicate: (value: T, index: number) => unknown): number;
}

interface ReadonlyArray<T> {
  findLast(predicate: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(predicate: (value: T, index: number) => unknown): number;
}
