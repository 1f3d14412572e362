import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { useUserStore } from '@/core/stores/userStore';
import { CreditBalanceRow } from '@/domain/refunds/CreditBalanceRow';
import { describeLostHours } from './passTexts';

type Props = {
  passHoursUsed: number;
  finalAmountToRefundInCash: number;
  finalAmountToRefundInCredits: number;
  /** Comes back as money, too, but is no fee. */
  lifeguardPrice: number;
  /** The listing's. */
  countryCode: string;
};

// On a screen as low as this the picture is smaller, so that what comes back is seen without scrolling.
const LOW = 640;
const SMALL_BALL = { width: 74, height: 60 };

/**
 * It is too late for a refund from the host. The service fee still comes back, to members as money where it can, and so
 * does what was paid for a lifeguard.
 */
export function GuestCancelConfirmWithoutRefund({
  passHoursUsed,
  finalAmountToRefundInCash: cash,
  finalAmountToRefundInCredits: credits,
  lifeguardPrice,
  countryCode,
}: Props) {
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  const isLow = useScreenHeight() < LOW;
  const tellsCredits = credits > 0;
  const hasFeeAsMoney = isMember && !tellsCredits && cash > lifeguardPrice;

  return (
    <View style={styles.step}>
      <StepNotice
        icon={<LagunexSvg icon="DeflatedBall" {...(isLow && SMALL_BALL)} />}
        title="You are not eligible for a refund from the host."
        titlePreset="title-4"
      >
        {passHoursUsed > 0 && <NoticeText>{describeLostHours(passHoursUsed)}</NoticeText>}
      </StepNotice>
      {tellsCredits && <CreditBalanceRow incomingRefund={credits} showPremiumPerk={false} />}
      {cash > 0 && (
        <CreditBalanceRow
          isCashRefund
          incomingRefund={cash}
          countryCode={countryCode}
          refundScreen={!hasFeeAsMoney}
          showPremiumPerk={hasFeeAsMoney}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: presets[4] } });
