/*
 * Draws one charge of a pass's history: what it was, for which listing, when and how much. The
 * pass supplies the listing's title and what `formatPassAmount` needs to write the amount; the
 * rest comes from the caller.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, type IconName, LagunexSvg, moderateScale } from '@/components';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';

type Props = {
  guestPass: GuestPass;
  icon: IconName;
  title: string | null;
  amount: number;
  /** Of the charge. */
  date: string;
  /** What it was for. */
  label?: string;
  /**
   * Only adds the word "Cancelled" below the amount, which stays as it is.
   */
  isCancelled: boolean;
  /**
   * Leaves out the divider, which would otherwise close the list with a stray line.
   */
  isLast: boolean;
};

/** A charge in a pass's history. */
export function PurchaseRow({ guestPass, icon, title, amount, date, label, isCancelled, isLast }: Props) {
  // The day depends on the phone's time zone: a charge at 02:00 UTC falls on the evening before in
  // New York.
  const day = writeForRegion(new Date(date), 'Jul 4, 2024', DEVICE_ZONE);
  // `accessible` joins the texts into one element, so a screen reader reads the charge in one go.
  return (
    <>
      <View accessible style={styles.row}>
        <LagunexSvg icon={icon} width={ICON} height={ICON} />
        <View style={styles.words}>
          <Text weight="bold">{title}</Text>
          <Text preset="subheadline" color="secondary">
            {guestPass.pass.listing?.title}
          </Text>
          <Text preset="subheadline-small" color="tertiary">
            {label ? `${day} • ${label}` : day}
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
    </>
  );
}

const ICON = moderateScale(24);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  words: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2 },
});
