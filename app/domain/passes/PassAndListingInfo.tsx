/*
 * Draws up to two rows: the listing, if the pass has one, and below it the pass with its name, a
 * status line and its type card. The status line is worked out from the pass alone by
 * `getStatusLine`. The link to manage the pass appears only when the caller hands in
 * `onManageTapped`.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, poolDefaultImage, ResponsiveImage } from '@/components';
import { sentenceCase } from '@/components/utils/text/sentenceCase';
import { GuestPassAutoRenewState, GuestPassState } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import { formatListingType } from '@/domain/listings/formatListingType';
import { PassTypeCard } from './PassTypeCard';
import type { GuestPass } from './passFragments';

/**
 * Names just the fields that are read here, so a caller can pass a smaller object than a whole
 * `GuestPass`.
 */
type ShownPass = Pick<GuestPass, 'state' | 'isActive' | 'autoRenewState' | 'end'> & {
  pass: Pick<GuestPass['pass'], 'name' | 'type' | 'listing'>;
};

type Props = {
  guestPass: ShownPass;
  /**
   * Concerns the row of the pass only; the listing's row keeps its line, which separates the two.
   */
  hideFinalBorder?: boolean;
  onManageTapped?(): void;
};

/** Their month lies ahead: it has not expired. */
const UNPAID: readonly GuestPassState[] = [GuestPassState.PAYMENT_FAILED, GuestPassState.ACTIVATION_FAILED];

/**
 * The order of the checks matters. A cancelled or unpaid pass returns early without a date,
 * whatever `isActive` and `autoRenewState` say.
 */
function getStatusLine({ state, isActive, autoRenewState, end }: ShownPass) {
  if (state === GuestPassState.CANCELED) return 'Cancelled';
  if (UNPAID.includes(state)) return 'Payment failed';
  const renews = autoRenewState === GuestPassAutoRenewState.ENABLED;
  const lapse = state === GuestPassState.PENDING ? 'Starts' : 'Expired';
  // Renewal counts only for an active pass: with auto-renewal enabled it reads "Renews on" and the
  // date of `end`, otherwise "Expires on". An inactive pass takes the word from `lapse`, even if
  // its renewal is still enabled.
  const verb = isActive ? (renews ? 'Renews' : 'Expires') : lapse;
  return `${verb} on ${Localization().formatDate(new Date(end), { dateStyle: 'long' })}`;
}

/** A guest's pass, and the listing that it is for. */
export function PassAndListingInfo({ guestPass, hideFinalBorder = false, onManageTapped }: Props) {
  // `listing` may be missing, which drops the first row. A rating of 0 or none hides the star, and
  // 4.96 is shown as "5.0".
  const { name, type, listing } = guestPass.pass;

  return (
    <View>
      {listing && (
        <View style={[styles.row, styles.border]}>
          {listing.coverImageUrl ? (
            <ResponsiveImage
              source={listing.coverImageUrl}
              defaultSource={poolDefaultImage}
              containerStyle={styles.picture}
            />
          ) : (
            <Image source={poolDefaultImage} style={styles.picture} />
          )}
          <View style={styles.words}>
            <Text preset="subheadline" color="secondary">
              {sentenceCase(formatListingType(listing.listingType.name))}
            </Text>
            <Text preset="headline" weight="bold" numberOfLines={2}>
              {listing.title}
            </Text>
            {!!listing.rating && (
              <View accessible aria-label={`Rated ${listing.rating.toFixed(1)}`} style={styles.rating}>
                <LagunexSvg icon="PassesOwnedStar" color={colors.blue} />
                <Text preset="subheadline">{listing.rating.toFixed(1)}</Text>
              </View>
            )}
          </View>
        </View>
      )}
      <View style={[styles.row, !hideFinalBorder && styles.border]}>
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

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * it renders, after the module has been evaluated. The link's touch target and its style share it
 * and should stay equal.
 */
const LINK_HEIGHT = 28;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  border: { borderBottomWidth: 1, borderColor: colors['border-tertiary'] },
  picture: {
    width: moderateScale(110),
    height: moderateScale(75),
    overflow: 'hidden',
    borderRadius: radius.sm,
  },
  words: { flex: 1, gap: 2 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: LINK_HEIGHT },
});
