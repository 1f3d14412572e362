import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import type { Network } from './types';

/**
 * Before Android has told the kit of a network, and on a kind that the kit has no name for, it answers "unknown" and
 * "not connected". Taken at its word, such a phone would stay offline for the app.
 */
const isUnknown = ({ type }: NetInfoState) => type === NetInfoStateType.unknown;
const isConnected = (state: NetInfoState) => isUnknown(state) || state.isConnected === true;

export const network: Network = {
  isOnline: async () => isConnected(await NetInfo.fetch()),
  async reachesInternet() {
    const state = await NetInfo.fetch();
    return isUnknown(state) || (isConnected(state) && state.isInternetReachable !== false);
  },
  onChange: (listener) => NetInfo.addEventListener((state) => listener(isConnected(state))),
};
