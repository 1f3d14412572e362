import { RootNavigation } from '@/core/navigation/RootNavigation';

/** Returns to the host's dashboard as it was left. The parameter keeps the tab from following an old link again. */
export const returnToTips = () =>
  RootNavigation.navigate('HostView', { screen: 'HostTab', params: { updateTips: true } });
