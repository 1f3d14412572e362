/*
 * Runs the app for development: people open the sandbox's address, and a proxy hands requests on
 * to Metro on a port of its own. `dev` opens the sandbox, starts the bundler, waits until it
 * answers, and only then prints the welcome and passes on its output. After that it polls the
 * sources and renews the types until the bundler stops, which ends the command with a Problem.
 */
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, connect, createServer } from 'node:net';
import path from 'node:path';
import { createInterface } from 'node:readline';
import { type Duplex, pipeline } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import { QUIET_EXPO } from '../lib/bundles';
import { generateTypes } from '../lib/generateTypes';
import { openSandbox, printWelcome } from '../lib/openSandbox';
import { explain, Problem } from '../lib/Problem';
import { outcomeOf, startProcess } from '../lib/processes';
import { filesAt, root, writeLog } from '../lib/workspace';

const POLL_MS = 1500;

export async function dev() {
  const metroPort = await freePort();
  const { url } = await openSandbox('npm run dev', proxyTo(metroPort));

  console.log('Starting the bundler…');
  const metro = startBundler(metroPort);
  // This promise can only reject. Both waits below race against it, as neither would notice by
  // itself that the bundler has died.
  const stopped = outcomeOf(metro).then(({ output }) => {
    throw new Problem(
      `The bundler stopped: mend the error shown in ${writeLog('metro', output)} and try again.`,
    );
  });
  await Promise.race([stopped, untilAnswering(metroPort)]);

  printWelcome(url);
  for (const input of [metro.stdout, metro.stderr]) {
    createInterface({ input }).on('line', (line) => {
      // Metro's own address leads to an app without a marketplace.
      if (!line.includes('Waiting on')) console.log(line);
    });
  }
  await Promise.race([stopped, keepTypesCurrent()]);
}

export function startBundler(port: number) {
  // Node runs `serveLocally`, which gets the path of Expo's command and then that command's own
  // arguments.
  const program = [require.resolve('../lib/serveLocally'), require.resolve('expo/bin/cli')];
  return startProcess(process.execPath, [...program, 'start', '--localhost', '--port', String(port)], {
    ...QUIET_EXPO,
    EXPO_UNSTABLE_HEADLESS: '1',
    NODE_ENV: 'development',
    // Metro watches no files where it believes itself to be on a build server.
    CI: undefined,
  });
}

export async function freePort() {
  // Port 0 lets the system choose. Closing is awaited, so that the bundler can take the port.
  const server = createServer().listen(0, 'localhost');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

export async function untilAnswering(port: number) {
  // A refused connection and an error status both mean not yet. There is no time limit, so the
  // caller must set one or race it.
  while (!(await fetch(`http://localhost:${port}/status`).catch(() => undefined))?.ok) await sleep(200);
}

// Polled, because Node 20's recursive watch on Linux loses files that an editor saves by renaming.
async function keepTypesCurrent() {
  // No list of saves equals '' while there are sources, so the first round generates at once.
  let seen = '';
  let complaint = '';
  for (; ; await sleep(POLL_MS)) {
    const current = lastSaves();
    if (current === seen) continue;
    // Noted before generating, so a save made meanwhile starts another round.
    seen = current;
    // A failure becomes text and the loop goes on. The same complaint after two saves is printed
    // once, and an empty one after it says that all fits again.
    const latest = await generateTypes().then(() => '', explain);
    if (latest !== complaint) console.log(latest || 'The documents fit the schema again.');
    complaint = latest;
  }
}

/**
 * One string of all save times, so a new or deleted file changes it too. A file that vanishes
 * between listing and reading leaves an empty place instead of an error.
 */
const lastSaves = () =>
  ['app', 'sandbox/schema']
    .flatMap((folder) => filesAt(path.join(root, folder)))
    .filter((file) => !file.endsWith('generated.ts'))
    .map((file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs)
    .join();

/** Hands requests and sockets on, unchanged, to another server on this machine. */
function proxyTo(port: number) {
  return {
    request(request: IncomingMessage, response: ServerResponse) {
      const { method, url: path, headers } = request;
      const onward = forward({ host: 'localhost', port, method, path, headers }, (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        pipeline(answer, response, () => {});
      });
      onward.on('error', () => {
        // Once the headers are out, the status cannot change, so the answer is cut off instead.
        if (response.headersSent) response.destroy();
        else response.writeHead(502).end('The bundler is not answering yet. Reload in a moment.');
      });
      request.pipe(onward);
    },

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const onward = connect(port, 'localhost');
      // Node has already read the request's head off the socket, so it is written out again for
      // the bundler. `head` holds any bytes that arrived behind it and must follow directly.
      const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
      onward.write(head);
      // Joins both directions in one chain; when it ends or fails, the onward connection is closed
      // too.
      pipeline(socket, onward, socket, () => onward.destroy());
    },
  };
}
