/*
 * Shows the user's credit in a header pill that opens the Invite screen, with one formatted string
 * serving both the visible text and the spoken label.
 */
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { formatCredit } from './formatCredit';
import { HeaderPill, PillText } from './HeaderPill';

const SIZE = moderateScale(18);

export function TodayHeaderCredits() {
  const navigation = useAppNavigation();
  // Without a user the balance is undefined, which formatCredit turns into "0"; 1250 gives "1.2k".
  const credit = useUserStore((state) => formatCredit(state.user?.credit_balance));

  return (
    <HeaderPill onPress={() => navigation.navigate('Invite')} aria-label={`Your credit: $${credit}`}>
      <LagunexSvg icon="PiggyBankCredits" width={SIZE} height={SIZE} />
      <PillText>{`$${credit}`}</PillText>
    </HeaderPill>
  );
}
