import { useAuthStore } from './authStore';

const flow = useAuthStore.getState;

test('a new attempt keeps only the country code and the permission', () => {
  const fresh = flow();
  flow().setCountryCode('61');
  flow().setNotificationsPermissions('blocked');
  flow().setPassword('swim-2-day');
  flow().setAfterInAppPrompt(async () => {});
  flow().setSmsNotifications();
  flow().setProfileDetails({ firstname: 'Robin' });

  flow().reset();

  expect(flow()).toEqual({ ...fresh, countryCode: '61', notificationsPermissions: 'blocked' });
});

test.each([
  [undefined, { img_url: 'me.png' }, { firstname: '', lastname: '', img_url: 'me.png' }],
  [{ firstname: 'Robin' }, { firstname: null, lastname: 'W' }, { firstname: 'Robin', lastname: 'W' }],
  [{ firstname: 'Robin' }, { firstname: '' }, { firstname: '', lastname: '' }],
])('the profile %j with %j is %j', (first, second, expected) => {
  flow().reset();
  if (first) flow().setProfileDetails(first);
  flow().setProfileDetails(second);
  expect(flow().profileDetails).toEqual(expected);
});
