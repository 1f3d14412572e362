/*
 * Keeps callbacks by event name and hands an event's data to those registered for it.
 * `stopListening` needs the same function object that `listen` was given, since that is how the
 * entry is found.
 */
import type { RealtimeEvents } from './RealtimeEvents';

type Callback<Name extends keyof RealtimeEvents> = (data: RealtimeEvents[Name]) => void;

/** Everybody who listens on one channel. */
export class ChannelListener {
  readonly callbacks = new Map<string, Set<(data: never) => void>>();

  constructor(readonly name: string) {}

  listen<Name extends keyof RealtimeEvents>(eventName: Name, callback: Callback<Name>): this {
    this.callbacks.set(eventName, (this.callbacks.get(eventName) ?? new Set()).add(callback));
    return this;
  }

  stopListening<Name extends keyof RealtimeEvents>(eventName: Name, callback: Callback<Name>): this {
    this.callbacks.get(eventName)?.delete(callback);
    return this;
  }

  exec(eventName: string, data: unknown) {
    // Runs over a copy, so a callback may add or remove listeners without changing this round.
    for (const callback of [...(this.callbacks.get(eventName) ?? [])]) callback(data as never);
  }
}
