/*
 * Shows a guest's pass in two stacked parts: the listing, if the pass has one, and a row with the
 * pass's name, status line, optional manage link and type card. The status line takes its verb and
 * date from getPassEnding, except for a cancelled pass.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { GuestPassState } from '@/core/enums/passes';
import { PassTypeCard } from '@/domain/passes/kinds/PassTypeCard';
import type { GuestPass } from '@/domain/passes/passFragments';
import { PassListing } from './PassListing';
import { getPassEnding } from './passEnding';

type ShownPass = Pick<GuestPass, 'state' | 'isActive' | 'autoRenewState' | 'end' | 'renewAvailable'> & {
  pass: Pick<GuestPass['pass'], 'name' | 'type' | 'listing'>;
};

type Props = {
  guestPass: ShownPass;
  /**
   * Drops the line under the row, for a pass with nothing below it. The line under the listing
   * stays.
   */
  hideFinalBorder?: boolean;
  /**
   * Without a handler the link isn't drawn at all.
   */
  onManageTapped?(): void;
};

function getStatusLine(guestPass: ShownPass) {
  // Has to come before getPassEnding, which would give a cancelled pass that still runs "Expires"
  // with a date.
  if (guestPass.state === GuestPassState.CANCELED) return 'Cancelled';
  const { verb, date } = getPassEnding(guestPass);
  // A failed payment comes without a date, so its verb stands alone: "Payment failed", not
  // "Payment failed on undefined".
  return date ? `${verb} on ${date}` : verb;
}

/** A guest's pass, and the listing that it is for. */
export function PassAndListingInfo({ guestPass, hideFinalBorder = false, onManageTapped }: Props) {
  const { name, type, listing } = guestPass.pass;

  return (
    <View>
      {listing && (
        <View style={[styles.part, styles.border]}>
          <PassListing guestPass={guestPass} pictureWidth={PICTURE_WIDTH} />
        </View>
      )}
      <View style={[styles.part, styles.row, !hideFinalBorder && styles.border]}>
        <View style={styles.words}>
          <Text preset="headline" weight="bold">
            {name}
          </Text>
          <Text preset="caption" color="secondary">
            {getStatusLine(guestPass)}
          </Text>
          {onManageTapped && (
            <Touchable drawnHeight={LINK_HEIGHT} onPress={onManageTapped} style={styles.link}>
              <Text preset="subheadline" weight="bold" color="blue">
                Manage Pass
              </Text>
            </Touchable>
          )}
        </View>
        <PassTypeCard type={type} />
      </View>
    </View>
  );
}

const PICTURE_WIDTH = moderateScale(110);
/**
 * Serves as both the drawn height told to Touchable and the style's minimum height, so the two
 * can't drift apart.
 */
const LINK_HEIGHT = 28;

const styles = StyleSheet.create({
  part: { paddingVertical: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  border: { borderBottomWidth: 1, borderColor: colors['border-tertiary'] },
  words: { flex: 1, gap: 2 },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: LINK_HEIGHT },
});
