/*
 * Tries the pages of a favorites list over HTTP: the one that anybody may see, and the invitation
 * by which collaborators join. Both tests share one sandbox and its first list, so changes carry
 * over from one to the next. The second test ends by taking that list away, so a test that needs
 * it has to come earlier.
 */
import { demoUser } from '../data/lookups';
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { type Sandbox, startSandbox } from '../startSandbox';

const { guest, host, members } = demoAccounts;
let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

/**
 * Looked up anew at each call, so that collaborators and join codes are the present ones.
 */
const list = () => {
  const [first] = favoriteListsOf(sandbox.marketplace.world);
  if (!first) throw new Error('There is no list.');
  return first;
};

/**
 * Sends a POST if there is a form, and a GET otherwise. Runs of white space shrink to one space,
 * so that a sentence broken over two lines of a template is still found.
 */
async function read(path: string, form?: Record<string, string>) {
  const request = form && { method: 'POST', body: new URLSearchParams(form) };
  const response = await fetch(sandbox.url + path, request);
  return { status: response.status, text: (await response.text()).replace(/\s+/g, ' ') };
}

test('anybody sees a shared list, but not who collaborates, and its words stay words', async () => {
  // A name made of markup shows whether the pages escape it: the raw tag must turn up on neither
  // of them.
  list().name = '<img src=x onerror=alert(1)>';
  const { status, text } = await read(`/favorites/${list().id}`);
  expect(status).toBe(200);
  expect(text).toContain('Maya has saved 5 places here.');
  expect(text).toContain(`/?link=${encodeURIComponent('lagunex://lagunex.test/favorites/1')}`);
  expect(text).not.toContain('<img src=x');
  // The join code lets people in as collaborators, so the public page must not give it away.
  expect(text).not.toContain(list().joinCodes[0].code);
  const { users } = sandbox.marketplace.world;
  const friends = users.filter(({ id }) => list().collaboratorIds.includes(id));
  expect(friends.filter(({ firstName }) => text.includes(firstName))).toEqual([]);
  expect((await read(`/web/join-list?code=${list().joinCodes[0].code}`)).text).not.toContain('<img src=x');
  expect((await read('/favorites/99')).status).toBe(404);
});

test('an invitation brings in who has an account and who has none, once each, and nobody else', async () => {
  const page = `/web/join-list?code=${list().joinCodes[0].code}`;
  const ida = { firstName: 'Ida', lastName: 'Berg', email: 'ida@example.com', password: 'splash-24' };
  // Ida's details fill in what a form leaves out. A try with the host's email and password
  // therefore carries her name, yet the welcome greets Daniel, by the name of his account.
  const join = async (form: Partial<typeof ida>, path = page) => (await read(path, { ...ida, ...form })).text;
  const before = list().collaboratorIds.length;

  // None of the next four tries may add a collaborator, which the count after them confirms.
  expect(await join({ email: guest.email, password: guest.password })).toContain('This is your own list.');
  expect(await join({ email: host.email, password: 'guess-123' })).toContain('with another password');
  demoUser(sandbox.marketplace.world, 'premium').password = '';
  expect(await join({ email: members.premium.email })).toContain('an account without a password');
  expect(await join({}, '/web/join-list?code=')).toContain('This list is out of reach');
  expect(list().collaboratorIds).toHaveLength(before);

  expect(await join({ email: host.email, password: host.password })).toContain('You&#39;re in, Daniel!');
  expect(await join({})).toContain('You&#39;re in, Ida!');
  // Ida has an account and a place by now, so this try adds nobody, and the two more are Daniel
  // and Ida.
  expect(await join({})).toContain('You&#39;re in already, Ida!');
  expect(list().collaboratorIds).toHaveLength(before + 2);

  const { marketplace } = sandbox;
  // The role is the one who asks: the host takes himself off the list, while the guest, whose list
  // it is, removes Ida.
  const remove = (role: 'guest' | 'host', id = 0) =>
    ask<{ list: { invite_url: string } }>(
      marketplace,
      `mutation { list: removeUsersFromFavCollection(collectionId: ${list().id}, userIds: [${id}]) { invite_url } }`,
      { token: marketplace.signIn(role) },
    );
  // Whoever has left by themselves comes back by the same link; who was removed needs the new one.
  await remove('host', demoUser(marketplace.world, 'host').id);
  const { data } = await remove(
    'guest',
    marketplace.world.users.find(({ email }) => email === ida.email)?.id,
  );
  expect(await join({})).toContain('for a new link');
  expect(await join({ email: host.email, password: host.password })).toContain('You&#39;re in, Daniel!');
  // Daniel has come back by the old link and Ida is still out, which leaves one more than at the
  // start.
  expect(list().collaboratorIds).toHaveLength(before + 1);
  // The replacement cuts off all that comes before `/web`, because read puts the sandbox's own
  // address in front.
  expect(await join({}, data?.list.invite_url.replace(/^.*(?=\/web)/, ''))).toContain('You&#39;re in, Ida!');

  // This takes the list out of the world's own array, so a link that worked before now leads
  // nowhere.
  favoriteListsOf(sandbox.marketplace.world).shift();
  expect(await join({}, page)).toContain('This list is out of reach');
});
