/*
 * Serves Pusher's channels protocol over WebSockets. `accept` takes over an HTTP upgrade and
 * `welcome` registers the connection under a new socket id; from then on `receive` handles its
 * messages. A connection hears a channel only after `subscribe` has verified the signature for it.
 * Events from `Channels` and client events both leave through `broadcast`.
 */
import { randomInt } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { ChannelEvent, Channels } from '../engine/Channels';
import { isRecord } from '../engine/Reply';
import { REALTIME_KEY } from '../paths';
import { parseRecord } from './exchange';

/**
 * `ws` ends a connection that sends a larger message.
 */
const MAX_MESSAGE_BYTES = 10 * 1024;
const ACTIVITY_TIMEOUT_SECONDS = 120;
/** A close code of this range tells the client not to try again. */
const UNKNOWN_KEY = 4001;

interface Connection {
  socket: WebSocket;
  socketId: string;
  /**
   * Holds verified channels only, which is why it also decides who may send client events.
   */
  subscriptions: Set<string>;
}

/** The channels protocol as pusher-js speaks it. Every channel is private. */
export class RealtimeServer {
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_MESSAGE_BYTES });
  private readonly connections = new Set<Connection>();

  constructor(private readonly channels: Channels) {
    // Server events carry their data as JSON text within the JSON message, as Pusher's protocol
    // has it. Client events are passed on in the form they came in.
    channels.listen((event) => this.broadcast({ ...event, data: JSON.stringify(event.data) }));
  }

  accept(request: IncomingMessage, stream: Duplex, head: Buffer, path: string): void {
    this.sockets.handleUpgrade(request, stream, head, (socket) => {
      // An 'error' event without a listener would be thrown and could end the process.
      socket.on('error', () => socket.terminate());
      // Checked only after the upgrade, because a close code can be sent over an open WebSocket
      // only.
      if (path === `/app/${REALTIME_KEY}`) this.welcome(socket);
      else socket.close(UNKNOWN_KEY, 'Unknown app key.');
    });
  }

  dropAll(): void {
    // Without a closing handshake, like a lost network. The 'close' listeners then clear
    // `connections`.
    for (const socket of this.sockets.clients) socket.terminate();
  }

  private welcome(socket: WebSocket): void {
    const socketId = `${randomInt(1e9)}.${randomInt(1e9)}`;
    const connection = { socket, socketId, subscriptions: new Set<string>() };
    this.connections.add(connection);
    socket.on('close', () => this.connections.delete(connection));
    // A message that is no JSON object becomes `{}`, matches no event and is answered with
    // `pusher:error`.
    socket.on('message', (message) => this.receive(connection, parseRecord(String(message)) ?? {}));
    send(connection, {
      event: 'pusher:connection_established',
      data: JSON.stringify({ socket_id: socketId, activity_timeout: ACTIVITY_TIMEOUT_SECONDS }),
    });
  }

  private receive(connection: Connection, { event, channel, data }: Record<string, unknown>): void {
    const details = isRecord(data) ? data : {};
    if (event === 'pusher:ping') {
      send(connection, { event: 'pusher:pong', data: '{}' });
    } else if (event === 'pusher:subscribe') {
      this.subscribe(connection, details);
    } else if (event === 'pusher:unsubscribe') {
      connection.subscriptions.delete(textOf(details.channel));
    } else if (textOf(event).startsWith('client-') && connection.subscriptions.has(textOf(channel))) {
      // The sender is left out, as it knows its own event.
      this.broadcast({ event: textOf(event), channel: textOf(channel), data }, connection);
    } else if (event !== 'pusher:pong') {
      const message = 'Only "client-" events on a subscribed channel can be sent.';
      send(connection, { event: 'pusher:error', data: { code: null, message } });
    }
  }

  private subscribe(connection: Connection, details: Record<string, unknown>): void {
    // The socket id is verified along with the channel, so a signature issued for another
    // connection does not fit.
    const channel = textOf(details.channel);
    if (
      this.channels.verify(textOf(details.auth), connection.socketId, channel, textOf(details.channel_data))
    ) {
      connection.subscriptions.add(channel);
      send(connection, { event: 'pusher_internal:subscription_succeeded', channel, data: '{}' });
    } else {
      const message = `Invalid signature for ${channel}.`;
      send(connection, { event: 'pusher:error', data: { code: null, message } });
    }
  }

  private broadcast(event: ChannelEvent, sender?: Connection): void {
    for (const connection of this.connections) {
      if (connection !== sender && connection.subscriptions.has(event.channel)) send(connection, event);
    }
  }
}

function send({ socket }: Connection, message: { event: string; channel?: string; data: unknown }): void {
  socket.send(JSON.stringify(message));
}

/**
 * Other types read as an empty text, so a malformed message is refused instead of making
 * `startsWith` throw.
 */
function textOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}
