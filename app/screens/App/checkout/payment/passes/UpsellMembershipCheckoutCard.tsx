import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { OptionCard } from '@/screens/App/checkout/payment/OptionCard';
import { PassIcon } from './PassIcon';
import { StatusRow } from './StatusRow';

type Props = { upsellPassInfo: Pick<UpsellPassInfo, 'passPricing'> };

/** The pass that is bought with the booking. */
export function UpsellMembershipCheckoutCard({ upsellPassInfo }: Props) {
  const bookedHours = useCheckoutStore(
    ({ bookingConfig }) => (bookingConfig.endTime ?? 0) - (bookingConfig.startTime ?? 0),
  );
  const hoursLeft = Math.max(0, (upsellPassInfo.passPricing?.hoursPerMonth ?? 0) - bookedHours);

  return (
    <OptionCard picture={<PassIcon />} title="Pass Applied!">
      <StatusRow type="success" row={`You'll have ${hoursLeft} hours left`} />
    </OptionCard>
  );
}
