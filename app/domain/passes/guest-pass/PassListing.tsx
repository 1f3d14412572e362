/*
 * Draws a listing's picture beside its kind, title and rating, with a badge for the state of the
 * guest's pass. The badge is left out for a paid pass that has run out, unless the pass is
 * discontinued, in which case MembershipStatusCard shows that instead of the state.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { LagunexSvg, moderateScale, ResponsiveImageV2 } from '@/components';
import { sentenceCase } from '@/components/utils/text/sentenceCase';
import { formatListingType } from '@/domain/listings/type-names/formatListingType';
import type { GuestPass } from '@/domain/passes/passFragments';
import { MembershipStatusCard } from './MembershipStatusCard';
import { isPaid } from './passStates';

type Props = {
  guestPass: Pick<GuestPass, 'state' | 'isActive' | 'renewAvailable'> & {
    pass: Pick<GuestPass['pass'], 'listing'>;
  };
  /**
   * Only the width is the caller's; the height is fixed in the styles.
   */
  pictureWidth: number;
  /** Gives the title one line instead of two. */
  isShort?: boolean;
  /**
   * Goes on the small line above the title that names the kind of listing.
   */
  kindStyle?: StyleProp<TextStyle>;
};

/** The place that a guest's pass is for, and the pass's state. */
export function PassListing({ guestPass, pictureWidth, isShort = false, kindStyle }: Props) {
  const { state, isActive, renewAvailable, pass } = guestPass;
  // Without a listing all four are undefined: the texts stay empty and the rating is skipped, but
  // the row and its badge are still drawn.
  const { coverImageUrl, title, rating, listingType } = pass.listing ?? {};
  // Only an explicit false counts. A pass that doesn't say whether it can be renewed keeps its
  // ordinary badge.
  const isDiscontinued = renewAvailable === false;
  // One that has run out stays PAID, which would read "ACTIVE".
  const hasRunOut = isPaid(guestPass) && !isActive;

  // The rating is turned into a boolean first, since a bare 0 would be rendered outside a Text,
  // which React Native rejects. A rating of 5 reads "5.0".
  return (
    <View style={styles.row}>
      <ResponsiveImageV2 source={coverImageUrl} containerStyle={[styles.picture, { width: pictureWidth }]} />
      <View style={styles.words}>
        <Text preset="subheadline" color="secondary" numberOfLines={1} style={kindStyle}>
          {listingType && sentenceCase(formatListingType(listingType.name))}
        </Text>
        <Text preset={isShort ? 'body' : 'headline'} weight="bold" numberOfLines={isShort ? 1 : 2}>
          {title}
        </Text>
        <View style={styles.standing}>
          {!!rating && (
            <View accessible aria-label={`Rated ${rating.toFixed(1)}`} style={styles.rating}>
              <LagunexSvg icon="PassesOwnedStar" width={STAR} height={STAR} color={colors['accent-500']} />
              <Text preset="subheadline">{rating.toFixed(1)}</Text>
            </View>
          )}
          {(isDiscontinued || !hasRunOut) && (
            <MembershipStatusCard
              status={state}
              membershipDiscontinued={isDiscontinued}
              style={styles.badge}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const STAR = 16;

/**
 * The badge style undoes the absolute corner placement that MembershipStatusCard uses by default.
 * That works because the card applies the style it is given last.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  picture: { height: moderateScale(75), borderRadius: radius.md, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
  standing: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: presets[2],
  },
  // A long word, or large type, takes a line of its own.
  badge: { position: 'relative', right: 0, bottom: 0, marginLeft: 'auto' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
