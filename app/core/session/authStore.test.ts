/*
 * Checks what survives a `reset` of the sign-in store and how successive profile changes merge.
 * The tests share one store, so each row of the second begins with a reset.
 */
import { useAuthStore } from './authStore';

/**
 * Reads the current state anew at each call, without rendering a component.
 */
const flow = useAuthStore.getState;

test('a new attempt keeps only the country code, the permission and what was typed of the profile', () => {
  const fresh = flow();
  flow().setCountryCode('61');
  flow().setNotificationsPermissions('blocked');
  flow().setPassword('swim-2-day');
  flow().setAfterInAppPrompt(async () => {});
  flow().setSmsNotifications();
  flow().setProfileDetails({ lastname: 'Waters' });
  flow().typeProfile({ firstname: 'Robin' });

  flow().reset();

  // Only `typeProfile` feeds `typedProfile`, so "Robin" stays while "Waters", set through
  // `setProfileDetails`, is gone.
  const kept = {
    countryCode: '61',
    notificationsPermissions: 'blocked',
    typedProfile: { firstname: 'Robin' },
  };
  expect(flow()).toEqual({ ...fresh, ...kept });
});

test.each([
  [undefined, { img_url: 'me.png' }, { firstname: '', lastname: '', img_url: 'me.png' }],
  [{ firstname: 'Robin' }, { firstname: null, lastname: 'W' }, { firstname: 'Robin', lastname: 'W' }],
  [{ firstname: 'Robin' }, { firstname: '' }, { firstname: '', lastname: '' }],
])('the profile %j with %j is %j', (first, second, expected) => {
  // A null name falls back to the earlier one, but an empty string replaces it.
  flow().reset();
  if (first) flow().setProfileDetails(first);
  flow().setProfileDetails(second);
  expect(flow().profileDetails).toEqual(expected);
});
