import { View } from 'react-native';

export function InvitesScreenLegacy() {
  return <View />;
}
