/*
 * Starts the program in a child Node process and checks that a start which cannot succeed ends
 * with status 1 and one sentence on stderr.
 */
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';

function start({ node = process.versions.node, port = '0' }) {
  // The version is replaced before run.js loads, since that compares it at once. With `-e` there
  // is no script path, so the command is put in place by hand.
  const program = `
    Object.defineProperty(process.versions, 'node', { value: '${node}' });
    process.argv[2] = 'start';
    require('./run.js');`;
  const { status, stderr } = spawnSync(process.execPath, ['-e', program], {
    cwd: __dirname,
    env: { ...process.env, PORT: port },
    encoding: 'utf8',
    timeout: 50_000,
  });
  return { status, said: stderr.trim() };
}

test.each(['18.20.8', '20.9.0'])('Node %s is turned away in one sentence', (node) => {
  expect(start({ node })).toEqual({
    status: 1,
    said: expect.stringMatching(/^Lagunex needs Node .*again\.$/),
  });
});

test('a taken port is one sentence with a way out', async () => {
  // Port 0 lets the system pick a free one.
  const squatter = createServer().listen(0, '127.0.0.1');
  await once(squatter, 'listening');
  const { port } = squatter.address() as AddressInfo;
  const outcome = start({ port: String(port) });
  squatter.close();

  expect(outcome).toEqual({
    status: 1,
    said: `Port ${port} is taken: stop the program that uses it, or run "PORT=${port + 1} npm start".`,
  });
}, 60_000);
