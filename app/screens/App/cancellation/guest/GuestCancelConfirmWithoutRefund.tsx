import { presets } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { CreditBalanceRow } from '@/domain/refunds/CreditBalanceRow';
import { NoticeText, StepNotice } from './StepNotice';

type Props = {
  passHoursUsed: number;
  finalAmountToRefundInCash: number;
  finalAmountToRefundInCredits: number;
};

/** It is too late for the host's money. The service fee still comes back: to a member as money, where it can. */
export function GuestCancelConfirmWithoutRefund({
  passHoursUsed,
  finalAmountToRefundInCash: cash,
  finalAmountToRefundInCredits: credits,
}: Props) {
  const isPremium = useUserStore((state) => state.userIsLagunexPremiumActive());
  const isCashRefund = isPremium && cash !== 0;

  return (
    <View style={styles.step}>
      <StepNotice
        icon={<LagunexSvg icon="DeflatedBall" />}
        title="You are not eligible for a refund from the host."
        titlePreset="title-4"
      >
        {passHoursUsed > 0 && (
          <NoticeText>
            {`You've spent ${pluralize('Pass hour', passHoursUsed, true)} on this booking. Canceling will forfeit these hours.`}
          </NoticeText>
        )}
      </StepNotice>
      {(!isPremium || cash !== 0 || credits !== 0) && (
        <CreditBalanceRow
          incomingRefund={isCashRefund ? cash : credits}
          isCashRefund={isCashRefund}
          showPremiumPerk={isCashRefund}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: presets[4] } });
