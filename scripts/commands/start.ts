import type { RequestListener } from 'node:http';
import { browserBundle, ensureBuilt } from '../lib/bundles';
import { generateTypes } from '../lib/generateTypes';
import { openSandbox, printWelcome } from '../lib/openSandbox';
import { serveBuild } from '../lib/serveBuild';

export async function start() {
  let serve: RequestListener = (_request, response) =>
    response.writeHead(503, { refresh: '2' }).end('Lagunex is being built and will open here in a moment.');

  // The port comes first: nobody should wait for a build to learn that it is taken.
  const { url } = await openSandbox('npm start', {
    request: (request, response) => serve(request, response),
  });
  await generateTypes();
  const build = await ensureBuilt(browserBundle, () => console.log('Building the app (up to a minute)…'));
  serve = serveBuild(build);
  printWelcome(url);
}
