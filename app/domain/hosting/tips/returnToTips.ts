import { RootNavigation } from '@/core/navigation/RootNavigation';

/** To the host's dashboard as they left it. The parameter also keeps the tab from following an old link again. */
export const returnToTips = () =>
  RootNavigation.navigate('HostView', { screen: 'HostTab', params: { updateTips: true } });
