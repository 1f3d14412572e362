/*
 * Simulates Facebook's login and profile requests. `logIn` gets an account from `simulateSignOn`
 * and keeps its token, `getAccessToken` hands that out, and `readGraph` finds the person whose
 * token matches the one it is given.
 */
import { people } from '@/platform/signOnSimulation/people';
import { simulateSignOn, tokenOf } from '@/platform/signOnSimulation/simulateSignOn';
import { simulator } from '@/platform/simulator';
import type { Facebook, LoginBehavior } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    facebookLoginBehavior: LoginBehavior;
  }
}

const WEB_ONLY_NOTE = 'After a cancel, the app tries Facebook’s web login.';

const loginBehavior = () => simulator.get('facebookLoginBehavior') ?? 'native_with_fallback';

/**
 * Held in memory only, so a reload of the page loses it.
 */
let currentToken: string | undefined;

export const facebook: Facebook = {
  setGraphApiVersion: (version) => simulator.record('facebook', 'setGraphApiVersion', version),
  setAdvertiserTrackingEnabled: (enabled) =>
    simulator.record('facebook', 'setAdvertiserTrackingEnabled', enabled),

  async logIn(permissions) {
    const behavior = loginBehavior();
    simulator.record('facebook', 'logIn', { permissions, behavior });
    const account = await simulateSignOn('Facebook', behavior === 'web_only' ? WEB_ONLY_NOTE : undefined);
    // A cancel leaves the token of an earlier login as it was.
    if (!account) return { isCancelled: true };
    currentToken = account.token;
    return { isCancelled: false, grantedPermissions: permissions };
  },
  logOut() {
    simulator.record('facebook', 'logOut');
    currentToken = undefined;
  },
  getLoginBehavior: async () => loginBehavior(),
  setLoginBehavior: (facebookLoginBehavior) => simulator.set({ facebookLoginBehavior }),
  getAccessToken: async () => currentToken,

  async readGraph({ fields, accessToken }) {
    // Goes by the token in the request and not by `currentToken`, so logging out doesn't make an
    // old token invalid here.
    const person = Object.values(people).find((each) => tokenOf('Facebook', each) === accessToken);
    if (!person) throw new Error('Invalid OAuth access token.');
    const { email, firstName, lastName } = person;
    const name = `${firstName} ${lastName}`;
    const known = { email, first_name: firstName, last_name: lastName, name, friends: { data: [] } };
    // Unknown fields are left out without an error: asking for "email" and "birthday" brings the
    // email alone.
    return Object.fromEntries(Object.entries(known).filter(([field]) => fields.includes(field)));
  },
};
