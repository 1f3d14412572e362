/*
 * Writes a host's cancellation policy as one sentence, with the number of hours and what happens
 * to the fees, which depends on whether the guest is premium.
 */
import { Text } from 'korvane';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

type Props = {
  cancellationPolicy: Pick<NonNullable<BookedListing['cancellation_policy']>, 'title' | 'hours'>;
  isPremium: boolean;
};

const NAMES: Partial<Record<string, string>> = {
  'kinda chill': 'Moderate',
  'very chill': 'Lenient',
  'cancel anytime': 'Super Lenient',
};

/** A host's policy by its name, with its terms, on a dark ground. */
export function CancellationText({ cancellationPolicy, isPremium }: Props) {
  const { title, hours } = cancellationPolicy;
  // The case of the title doesn't matter: "Very Chill" becomes "Lenient". A missing or unlisted
  // title gives no name, and the sentence then says just "cancellation policy".
  const name = NAMES[title?.toLowerCase() ?? ''];
  const fees = isPremium ? 'including the service fees due to your premium pass' : 'minus Lagunex fees';

  return (
    <Text preset="subheadline-small" color="white">
      This host has a{' '}
      <Text preset="subheadline-small" weight="bold" color="white">
        {name ? `${name} ` : ''}cancellation policy
      </Text>{' '}
      which means you can cancel up to {hours} hours before the reservation start time and receive a full
      refund ({fees})
    </Text>
  );
}
