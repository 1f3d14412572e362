/*
 * Feeds network states through a mocked NetInfo and checks that the Android module's two questions
 * and its change listener give matching answers.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { network } from './index.android';

// Jest lifts this call above the imports, so the module under test gets the mock as well.
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

test.each([
  ['a checked network', ['wifi', true, true], { online: true, internet: true }],
  ['one that is not checked yet', ['cellular', true, null], { online: true, internet: true }],
  ["a hotel's, before its sign-in page", ['wifi', true, false], { online: true, internet: false }],
  ['none', ['none', false, false], { online: false, internet: false }],
  ['one of which the kit knows nothing', ['unknown', false, false], { online: true, internet: true }],
])('the phone has %s', async (_network, [type, isConnected, isInternetReachable], expected) => {
  const state = { type, isConnected, isInternetReachable } as NetInfoState;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  expect({ online: await network.isOnline(), internet: await network.reachesInternet() }).toEqual(expected);

  const listener = jest.fn();
  network.onChange(listener);
  // Plays a change by calling the callback that was registered last, the one from the line above.
  jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0](state);
  // Exactly one call with one argument: the hotel's network still reports true, though it does not
  // reach the internet.
  expect(listener.mock.calls).toEqual([[expected.online]]);
});
