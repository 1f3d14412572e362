import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, LagunexSvg, moderateScale } from '@/components';
import { readIso } from '@/components/utils/time/readTime';
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPassPurchaseHistoryV2Query } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount, getMonthlyHours } from './passFigures';

type Props = {
  guestPass: GuestPass;
  guestPassPurchase: GuestPassPurchaseHistoryV2Query['guestPassPurchaseHistoryV2']['purchases'][number];
  isLast: boolean;
};

const CANCELLED: readonly GuestPassState[] = [GuestPassState.CANCELED, GuestPassState.PAYMENT_FAILED];

/** What was paid for a month of a pass, and for the booking with which it was sold. */
export function Purchase({ guestPass, guestPassPurchase, isLast }: Props) {
  const { activationCharge, upsoldCharge } = guestPassPurchase;
  const row = { guestPass, isLast, isCancelled: CANCELLED.includes(guestPass.state) };
  return (
    <>
      {!!activationCharge && activationCharge.amount > 0 && (
        <PurchaseRow {...row} {...activationCharge} label="Pass Purchase" />
      )}
      {!!upsoldCharge && upsoldCharge.amount > 0 && (
        <PurchaseRow {...row} {...upsoldCharge} label="Original Booking" />
      )}
    </>
  );
}

type RowProps = Pick<Props, 'guestPass' | 'isLast'> & {
  amount: number;
  date: string;
  label: string;
  isCancelled: boolean;
};

const PurchaseRow = ({ guestPass, amount, date, label, isLast, isCancelled }: RowProps) => (
  <View>
    <View accessible style={styles.row}>
      <LagunexSvg icon="PassesColored" width={ICON} height={ICON} />
      <View style={styles.words}>
        <Text weight="bold">{`${getMonthlyHours(guestPass)}-hour Pass`}</Text>
        <Text preset="subheadline" color="secondary">
          {guestPass.pass.listing?.title}
        </Text>
        <Text preset="subheadline-small" color="tertiary">
          {`${Localization().formatDate(readIso(date), { dateStyle: 'medium' })} • ${label}`}
        </Text>
      </View>
      <View style={styles.amount}>
        <Text weight="bold" color="secondary">
          {formatPassAmount(guestPass, amount)}
        </Text>
        {isCancelled && (
          <Text preset="subheadline-small" weight="bold" color="tertiary">
            Cancelled
          </Text>
        )}
      </View>
    </View>
    {!isLast && <Divider />}
  </View>
);

const ICON = moderateScale(24);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  words: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2 },
});
