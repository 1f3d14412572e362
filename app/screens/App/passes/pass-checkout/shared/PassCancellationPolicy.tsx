/*
 * Lists the terms a guest should know before buying: bookings at once, no-shows, refunds and how
 * the month ends. The season's sentence and the bookings line are exported, so that other screens
 * can use the same words.
 */
import { presets } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { RENEWAL_TERMS } from '@/domain/passes/terms/passTexts';
import type { PassMonth } from '@/domain/passes/usePassMonth';
import { BulletLine } from './BulletLine';

type Props = { pass: { maxActiveBookings?: number | null } };

type PolicyProps = Props & { month?: PassMonth | null };

export const endsWithSeason = (lastDay: string) => `Your pass ends on ${lastDay}, and doesn't renew.`;

/**
 * A limit of 1 reads "1 booking", 3 reads "3 bookings". With null or undefined the result is
 * false, which React renders as nothing.
 */
export const BookingsAtOnce = ({ pass: { maxActiveBookings } }: Props) =>
  typeof maxActiveBookings === 'number' && (
    <BulletLine>
      {`You can make a maximum of ${pluralize('booking', maxActiveBookings, true)} at once. After that, you’ll be able to make more bookings after your next booking complete.`}
    </BulletLine>
  );

/**
 * Without `month` the line on validity is left out. With a `lastDay` the pass ends there;
 * otherwise the renewal terms are shown.
 */
export function PassCancellationPolicy({ pass, month }: PolicyProps) {
  return (
    <View style={styles.list}>
      <BookingsAtOnce pass={pass} />
      <BulletLine>
        Be respectful of your host’s time! No-shows and excessive cancelations may result in your pass being
        revoked.
      </BulletLine>
      <BulletLine>Get a full refund if you cancel your pass before your first booking.</BulletLine>
      {month && (
        <BulletLine>
          {month.lastDay
            ? endsWithSeason(month.lastDay)
            : `Your pass will be valid for one month from the date of purchase and will auto-renew monthly. Cancel anytime. ${RENEWAL_TERMS}`}
        </BulletLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: presets[3], marginTop: presets[3] } });
