import { ScrollView } from 'react-native';
import { color } from '@/components';
import { useReferrals } from '@/domain/referrals/useReferrals';

export function InviteFriendsV2Screen() {
  useReferrals();
  return <ScrollView style={{ flex: 1, backgroundColor: color.palette.ctaBlue }} />;
}
