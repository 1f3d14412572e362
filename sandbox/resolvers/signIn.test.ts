/*
 * Checks signing in and signing up through the same queries and mutations a client sends, by phone
 * number and by e-mail address. Small helpers build each operation, and `call` reduces every reply
 * to one flat object, so a test can compare fields and errors alike. Many tests obtain a token
 * first and then ask `meQuery` with it, which shows whose account the token opens. Within a test
 * the order of calls matters, because codes and accounts live in the marketplace between them.
 */
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';

const { guest, host, newcomerPhone, verificationCode } = demoAccounts;

let marketplace: Marketplace;
// Each test gets its own marketplace, so codes that were used and accounts that were added do not
// reach the next one.
beforeEach(() => {
  marketplace = createMarketplace();
});

type Result = { access_token?: string; status?: string; [field: string]: unknown };

/**
 * Merges the result's fields with the error. A missing or null result spreads to nothing, and
 * `toEqual` ignores an undefined `error`, so a success can be compared without mentioning it.
 */
async function call(query: string, variables: Record<string, unknown>, token?: string) {
  const { data, error } = await ask<{ result: Result | null }>(marketplace, query, { variables, token });
  return { ...data?.result, error };
}

/**
 * Builds a caller for one operation that takes a single `data` input. For `signUp` the text
 * becomes `mutation ($data: SignUpInput!) { result: signUp(data: $data) { status access_token }
 * }`, and the alias `result` lets `call` read every reply in the same way.
 */
const withData =
  (kind: string, field: string, input: string, selection: string) => (data: object, token?: string) =>
    call(`${kind} ($data: ${input}!) { result: ${field}(data: $data) { ${selection} } }`, { data }, token);

const lookupNumber = withData('query', 'lookupMobileNumber', 'LookupMobileNumberInput', 'user_id');
const lookupEmail = withData('query', 'lookupEmail', 'LookupEmailInput', 'firstname mobile_number');
const send = withData('mutation', 'sendVerificationCodeToMobile', 'SendVerificationCodeInput', 'status');
const mobileLogin = withData('mutation', 'mobileLogin', 'MobileLoginInput', 'access_token');
const signUp = withData('mutation', 'signUp', 'SignUpInput', 'status access_token');
const verifyNumber = withData('mutation', 'verifyUserMobileNumber', 'VerifyUserMobileNumberInput', 'status');
const sendCode = (to: object) => send({ ...to, verification_code_type: 'LOGIN' });
const emailLogin = (email: string, password: string, code?: string) =>
  call(
    `mutation ($email: String!, $password: String!, $code: String) {
      result: emailLogin(email: $email, password: $password, verification_code: $code) { access_token } }`,
    { email, password, code },
  );
const me = (token?: string) =>
  call('{ result: meQuery { email country_phone_code mobile_number } }', {}, token);
/**
 * Uses the field names of both the inputs and `meQuery`, so the same object can be sent and later
 * matched against the account.
 */
const phone = (number: string, dialCode = '1') => ({ country_phone_code: dialCode, mobile_number: number });

test.each([
  ['its number', phone(guest.phone)],
  ['its e-mail address', { email: guest.email }],
])('an account named by %s signs in with the code it was sent, once', async (_how, recipient) => {
  const login = (code: string) => mobileLogin({ ...recipient, verification_code: code });
  // The right code is refused while none has been sent to this recipient.
  expect((await login(verificationCode)).error).toMatch(/code/);
  await sendCode(recipient);
  // A wrong guess does not use the code up, as the next sign-in succeeds with it. That success
  // does, so the last attempt fails.
  expect((await login('000000')).error).toMatch(/code/);
  expect(await me((await login(verificationCode)).access_token)).toMatchObject({ email: guest.email });
  expect((await login(verificationCode)).error).toMatch(/code/);
});

test('an e-mail sign-in gives a token only for the password and the code together', async () => {
  // The address is found whatever its letter case, and the reply reveals only the last two digits
  // of the number.
  expect(await lookupEmail({ email: host.email.toUpperCase() })).toEqual({
    firstname: 'Daniel',
    mobile_number: '••••••••02',
  });
  // A correct password without a code is no error, but it yields no token either.
  expect(await emailLogin(host.email, host.password)).toEqual({ access_token: null });
  expect(await emailLogin(host.email, 'wrong', verificationCode)).toEqual({
    error: expect.stringMatching(/password/),
  });
  expect(await emailLogin(host.email, host.password, '000000')).toEqual({
    error: expect.stringMatching(/code/),
  });
  // The code still works after the two refused attempts above.
  const { access_token } = await emailLogin(host.email, host.password, verificationCode);
  expect(await me(access_token)).toMatchObject({ email: host.email });
});

test('a newcomer signs up by phone, and no empty password opens the account', async () => {
  const number = phone(newcomerPhone);
  expect(await lookupNumber(number)).toEqual({ user_id: null });
  await sendCode(number);
  const { status, access_token } = await signUp({
    ...number,
    email: 'new@lagunex.test',
    verification_code: verificationCode,
  });
  expect(status).toBe('USER_REGISTERED');
  expect(await me(access_token)).toMatchObject(number);
  expect(await lookupNumber(number)).toEqual({ user_id: expect.any(Number) });
  // This account was created without a password, so a blank one must not match it even when the
  // code is right.
  expect((await emailLogin('new@lagunex.test', '', verificationCode)).error).toMatch(/password/);
});

test("a newcomer signs up by e-mail and adds a number, but not somebody else's", async () => {
  const { access_token } = await signUp({
    email: 'new@lagunex.test',
    password: 'splash-1',
    mobile_number: '',
  });
  // The verification itself sends no dial code. The account still ends up with 64, which was given
  // only when the code was requested.
  const add = async (number: ReturnType<typeof phone>) => {
    await sendCode(number);
    const data = { mobile_number: number.mobile_number, verification_code: verificationCode };
    return (await verifyNumber(data, access_token)).status;
  };
  // Somebody else's number is answered with a status, not an error, and the same session can go on
  // to add another.
  expect(await add(phone(guest.phone))).toBe('failed');
  expect(await add(phone(newcomerPhone, '64'))).toBe('success');
  expect(await me(access_token)).toMatchObject(phone(newcomerPhone, '64'));
});

test("a code for a new number needs a session, and a number that is nobody else's", async () => {
  const request = (number: string, token?: string) =>
    send({ ...phone(number), verification_code_type: 'VERIFY_MOBILE' }, token);
  const token = marketplace.signIn('guest');
  expect(await request(newcomerPhone)).toEqual({ error: 'Unauthenticated.' });
  expect(await request(host.phone, token)).toEqual({ error: 'Mobile number already verified.' });
  // The user's own number is not treated as taken, so a code for it can be requested again.
  expect(await request(guest.phone, token)).toEqual({ status: 'success' });
  expect(await request(newcomerPhone, token)).toEqual({ status: 'success' });
});

// Each row is laid over a valid new address, so it holds only what should cause the refusal. The
// password 'splash' is turned down, while 'splash-1' is good enough for the other rows to fail for
// their own reasons.
test.each([
  [{ email: guest.email, password: 'splash-1' }, /email is associated/],
  [{ email: 'new@lagunex', password: 'splash-1' }, /valid email/],
  [{ password: 'splash' }, /password/],
  [{}, /password/],
  [{ ...phone(guest.phone), verification_code: verificationCode }, /number is associated/],
  [{ ...phone(newcomerPhone), password: 'splash-1' }, /code/],
])('a sign-up with %j is refused', async (data, reason) => {
  // Counting users before and after shows that a refused sign-up leaves no half-made account
  // behind.
  const before = marketplace.world.users.length;
  expect((await signUp({ email: 'new@lagunex.test', ...data })).error).toMatch(reason);
  expect(marketplace.world.users).toHaveLength(before);
});
