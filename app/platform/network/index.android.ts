import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = {
  isOnline: async () => (await NetInfo.fetch()).isConnected !== false,
  async reachesInternet() {
    const { isConnected, isInternetReachable } = await NetInfo.fetch();
    return isConnected === true && isInternetReachable !== false;
  },
  onChange: (listener) => NetInfo.addEventListener((state) => listener(state.isConnected !== false)),
};
