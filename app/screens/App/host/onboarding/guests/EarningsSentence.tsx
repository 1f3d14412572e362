/*
 * Writes the earnings sentence by itself, with its middle part coloured by rateEarnings and set in
 * bold unless buildText calls the result even. Unlike the card, it needs a tier.
 */
import { Text } from 'korvane';
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';
import { buildText } from './buildText';
import { rateEarnings } from './rateEarnings';

export function EarningsSentence({ tier }: { tier: GuestTier }) {
  const { strings, isEven } = buildText(tier);
  const [before, highlight, after] = strings;

  return (
    <Text preset="subheadline">
      {before}
      <Text preset="subheadline" weight={isEven ? undefined : 'bold'} color={rateEarnings(tier).textColor}>
        {highlight}
      </Text>
      {after}
    </Text>
  );
}
