/*
 * Shows what a newly bought pass leaves of its monthly hours once this booking has taken its
 * share, and follows the booking's times as they change in the checkout store.
 */
import pluralize from 'pluralize';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { OptionCard } from '@/domain/payments/options/OptionCard';
import { PassIcon } from './PassIcon';
import { StatusRow } from './StatusRow';

type Props = { upsellPassInfo: { passPricing?: Pick<ListingPass, 'hoursPerMonth'> } };

/** The pass that is bought with the booking. */
export function UpsellMembershipCheckoutCard({ upsellPassInfo }: Props) {
  const bookedHours = useCheckoutStore(
    ({ bookingConfig }) => (bookingConfig.endTime ?? 0) - (bookingConfig.startTime ?? 0),
  );
  // A visit from 13.5 to 16 books 2.5 hours, so 10 a month leaves 7.5. A booking longer than the
  // allowance leaves 0, not a negative count.
  const hoursLeft = Math.max(0, (upsellPassInfo.passPricing?.hoursPerMonth ?? 0) - bookedHours);

  return (
    <OptionCard picture={<PassIcon />} title="Pass Applied!">
      <StatusRow type="success" row={`You'll have ${pluralize('hour', hoursLeft, true)} left`} />
    </OptionCard>
  );
}
