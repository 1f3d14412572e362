/*
 * Tests the profile mutations through a sandbox that is started once, then reset before each test
 * along with a new guest token. The helper call sends a query with the current token and unwraps
 * the field aliased as result. Most tests save something and then compare what meQuery reports.
 */
import { ask } from '../engine/ask';
import { type Sandbox, startSandbox } from '../startSandbox';

/**
 * The PNG signature followed by plain text. In latin1 the first character stays one byte, while
 * UTF-8 would make it two and spoil the signature.
 */
const PNG = Buffer.from('\x89PNG\r\n\x1a\n and so on', 'latin1');
const dataAddress = (type: string, body: Buffer) => `data:${type};base64,${body.toString('base64')}`;

let sandbox: Sandbox;
let token: string | undefined;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => {
  sandbox.reset();
  token = sandbox.marketplace.signIn('guest');
});
afterAll(() => sandbox.close());

async function call(query: string, variables?: Record<string, unknown>) {
  type Data = { result: Record<string, unknown> };
  const { data, error } = await ask<Data>(sandbox.marketplace, query, { token, variables });
  // Without a result the error is returned instead of thrown, so that tests can compare it.
  return data?.result ?? { error };
}

const save = (data: object) =>
  call('mutation ($data: CreateProfileInput!) { result: createProfile(data: $data) { status } }', { data });
const me = () => call('{ result: meQuery { firstname lastname description date_birthday img_url } }');

test('changes only what is sent', async () => {
  const before = await me();
  // Sending back the current picture address must keep the picture, while the empty description
  // clears the bio to null.
  await save({ firstname: ' Mia ', description: '', isModify: true, image_url: before.img_url });
  await save({ date_birthday: '1992-02-29', isModify: true });
  // Without isModify the empty address is ignored. Otherwise it would remove the picture.
  await save({ isModify: false, image_url: '' });
  expect(await me()).toEqual({ ...before, firstname: 'Mia', description: null, date_birthday: '1992-02-29' });
});

test('serves a new picture until it is removed', async () => {
  await save({ isModify: true, image_url: dataAddress('image/png', PNG) });
  // Just the path is taken from img_url, as its host need not be the address on which this sandbox
  // listens.
  const address = sandbox.url + new URL(String((await me()).img_url)).pathname;
  const picture = await fetch(address);
  expect(picture.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await picture.arrayBuffer())).toEqual(PNG);

  await save({ isModify: true, image_url: '' });
  expect((await me()).img_url).toBeNull();
  expect((await fetch(address)).status).toBe(404);
});

// Each row breaks one rule. The bio is one character over 2000, and the heavy picture repeats the
// PNG bytes up to 11 MiB, so that it fails for its size and not its content.
test.each([
  ['a blank name', { lastname: ' ' }],
  ['a bio that is too long', { description: 'a'.repeat(2001) }],
  ['a day that never was', { date_birthday: '1991-02-29' }],
  ['a foreign address', { image_url: 'https://pictures.example/me.png' }],
  ['a drawing that could run', { image_url: dataAddress('image/svg+xml', Buffer.from('<svg/>')) }],
  ['a page called a picture', { image_url: dataAddress('image/png', Buffer.from('<html>')) }],
  ['a heavy picture', { image_url: dataAddress('image/png', Buffer.alloc(11 * 1024 * 1024, PNG)) }],
])('saves nothing with %s', async (_, data) => {
  const before = await me();
  // The valid first name goes along to show that one bad field stops the whole save.
  expect(await save({ firstname: 'Mia', isModify: true, ...data })).toEqual({ status: false });
  expect(await me()).toEqual(before);
});

test('keeps the welcome answers, also one that is not given again', async () => {
  await call('mutation { storeCalibrationData(interested_in: [POOL], heard_about_us: BILLBOARD) }');
  // The second call replaces the interests rather than adding to them, and leaves out
  // heard_about_us, which must survive.
  await call('mutation { storeCalibrationData(interested_in: [TENNIS, HOME]) }');
  expect(await call('{ result: meQuery { heard_about_us interested_in_space_types } }')).toEqual({
    heard_about_us: 'BILLBOARD',
    interested_in_space_types: ['TENNIS', 'HOME'],
  });
});

test('is for those who are signed in', async () => {
  // The helper reads the token at the time of the call, so clearing it here is enough to sign out.
  token = undefined;
  expect(await save({ firstname: 'Mia' })).toEqual({ error: 'Unauthenticated.' });
});
