/*
 * Signs channel subscriptions, checks such signatures, and hands published events to listeners in
 * the same process. verify signs the same parts anew and compares, so both sides must pass
 * identical strings. Events go to every listener whatever their channel.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { REALTIME_KEY } from '../paths';

export interface ChannelEvent {
  channel: string;
  event: string;
  data: unknown;
}

/** The realtime service without its sockets: who may subscribe, and what is published. */
export class Channels {
  /**
   * Made anew for each instance, so a signature holds only with the instance that gave it.
   */
  private readonly secret = randomBytes(32);
  private readonly listeners = new Set<(event: ChannelEvent) => void>();

  sign(socketId: string, channel: string, channelData?: string): string {
    const signed = channelData ? [socketId, channel, channelData] : [socketId, channel];
    return `${REALTIME_KEY}:${createHmac('sha256', this.secret).update(signed.join(':')).digest('hex')}`;
  }

  verify(auth: string, socketId: string, channel: string, channelData?: string): boolean {
    const given = Buffer.from(auth);
    const expected = Buffer.from(this.sign(socketId, channel, channelData));
    // timingSafeEqual throws on buffers of different length, so the lengths are compared first.
    return given.length === expected.length && timingSafeEqual(given, expected);
  }

  publish(channel: string, event: string, data: unknown): void {
    for (const listener of this.listeners) listener({ channel, event, data });
  }

  /** Returns the function that stops listening. */
  listen(listener: (event: ChannelEvent) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
