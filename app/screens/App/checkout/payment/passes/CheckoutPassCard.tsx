import { PassPricingStatus } from '@/core/enums/passes';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { OptionCard } from '@/screens/App/checkout/payment/OptionCard';
import type { OwnPassCardProps } from './CheckoutMembershipCard';
import { describePass } from './describePass';
import { PassIcon } from './PassIcon';
import { StatusRow } from './StatusRow';
import { useCheckoutPassPricing } from './useCheckoutPassPricing';

/** The guest's own pass, with what it covers of the booking. One that stops covering it stays ticked. */
export function CheckoutPassCard({ availablePass, listingTimezone, onToggle }: OwnPassCardProps) {
  const { loading, ...coverage } = useCheckoutPassPricing(availablePass.id, listingTimezone);
  const isApplied = useCheckoutStore((state) => !!state.selectedPass);
  const isCovered = coverage.status !== PassPricingStatus.NotCovered;

  return (
    <OptionCard
      picture={<PassIcon isGray={!isCovered} />}
      title={`Use ${availablePass.pass.name || 'your Pass'}`}
      loading={loading}
      isTicked={isApplied}
      onPress={isCovered ? onToggle : undefined}
    >
      {describePass(availablePass, isApplied, coverage).map((each) => (
        <StatusRow key={each.row} {...each} />
      ))}
    </OptionCard>
  );
}
