import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = {
  isOnline: async () => (await NetInfo.fetch()).isConnected !== false,
  onChange: (listener) => NetInfo.addEventListener((state) => listener(state.isConnected !== false)),
};
