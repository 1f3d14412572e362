/*
 * Passes HTTP traffic to a port on localhost: ordinary requests through Node's HTTP client,
 * upgrades such as WebSockets over a bare TCP connection. Bodies are streamed, not gathered first.
 */
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { type Duplex, pipeline } from 'node:stream';

/** Hands requests and sockets on, unchanged, to another server on this machine. */
export function proxyTo(port: number) {
  return {
    request(request: IncomingMessage, response: ServerResponse) {
      const { method, url: path, headers } = request;
      const onward = forward({ host: 'localhost', port, method, path, headers }, (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        pipeline(answer, response, () => {});
      });
      onward.on('error', () => {
        // Once the headers are out the status cannot change, so the answer can only be cut off.
        if (response.headersSent) response.destroy();
        else response.writeHead(502).end('The bundler is not answering yet. Reload in a moment.');
      });
      request.pipe(onward);
    },

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const onward = connect(port, 'localhost');
      const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      // Node has already parsed the request, so its head is written out again before the bytes
      // that came after it.
      onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
      onward.write(head);
      // The socket is both source and target, which joins the two directions in one pipeline.
      pipeline(socket, onward, socket, () => onward.destroy());
    },
  };
}
