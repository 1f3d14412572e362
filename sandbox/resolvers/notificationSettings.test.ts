/*
 * Signs up a new user through the API, then reads and changes the settings with the token from
 * that answer. It checks the channels that start switched on, and that the date of consent comes
 * and goes with the marketing texts.
 */
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

interface Account {
  notificationSettings: { channel: string; is_opted_in: boolean }[];
  meQuery: { opt_in_date: string | null };
}

test('the text channels start as the sign-up chose, and the date of consent follows marketing', async () => {
  const marketplace = createMarketplace();
  const { data } = await ask<{ signUp: { access_token: string } }>(
    marketplace,
    `mutation { signUp(data: { email: "new@example.com", password: "splash-1",
      opt_in_notification_channels: [TEXT_MARKETING] }) { access_token } }`,
  );
  const token = data?.signUp.access_token;
  const read = async () => {
    const query = '{ notificationSettings { channel is_opted_in } meQuery { opt_in_date } }';
    const account = (await ask<Account>(marketplace, query, { token })).data;
    const on = account?.notificationSettings.filter((setting) => setting.is_opted_in);
    return { on: on?.map(({ channel }) => channel), since: account?.meQuery.opt_in_date };
  };
  const optOut = `mutation {
    updateNotificationSettings(data: { is_opted_in: false, channels: [EMAIL, TEXT_MARKETING] }) { channel } }`;

  // Without a token the change is refused, and the read that follows shows that it had no effect.
  expect((await ask(marketplace, optOut)).error).toBe('Unauthenticated.');
  // Email and push are on although the sign-up didn't name them.
  expect(await read()).toEqual({ on: ['EMAIL', 'PUSH', 'TEXT_MARKETING'], since: expect.any(String) });
  await ask(marketplace, optOut, { token });
  // Push wasn't among the channels switched off, so it stays.
  expect(await read()).toEqual({ on: ['PUSH'], since: null });
});
