/*
 * Tells a guest or a host how a pass applies to the current booking step, beside a photo and the
 * pass's name. `usePassCover` works out what the pass covers, and `getBookingMembershipWords`
 * turns that into a title and a description. In two cases the card renders nothing, decided after
 * the hooks have run. A feature flag switches between the pass's own name and picture and a
 * generic look.
 */
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, UserAvatar } from '@/components';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useUserStore } from '@/core/stores/userStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getPoolPassSmallCardSrc } from '@/domain/passes/kinds/passKindRules';
import type { BookingPass } from './BookingPass';
import type { BookingMembershipScreen } from './bookingMembershipTexts';
import { getBookingMembershipWords } from './getBookingMembershipWords';
import { usePassCover } from './usePassCover';

type Props = {
  /**
   * Partial, since a step can show the card before the whole booking has been chosen.
   */
  bookingConfig: Partial<BookingConfig>;
  guestPass: BookingPass;
  listingTimezone?: string | null;
  screen?: BookingMembershipScreen;
  /** Speaks to the host about the guest of `booking`. */
  useHostLanguage?: boolean;
  /**
   * Its `id` goes into the cover calculation, and its user supplies the photo when the host is
   * addressed.
   */
  booking?: { id?: string | number; user?: { img_url?: string | null } | null };
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a pass means for the booking step that it stands in: nothing for the party of a visit that it doesn't pay for. */
export function BookingMembershipCard({
  bookingConfig,
  guestPass,
  listingTimezone,
  screen = 'date-time',
  useHostLanguage = false,
  booking,
  fullWidth = false,
  style,
}: Props) {
  // With the flag off, or for a pass without a name, the badge reads "Member". The flag alone
  // decides between the card picture and the icon.
  const showsPass = useFeatureFlag(FeatureFlags.POOL_PASSES_GUEST);
  const ownPhoto = useUserStore((state) => state.user?.img_url);
  const { pass, hoursLeft } = guestPass;
  // Has to stay above the early returns, because React needs the same hooks in the same order on
  // each render.
  const cover = usePassCover({
    guestPass,
    bookingConfig,
    bookingId: booking?.id,
    listingTimezone,
    isForHost: useHostLanguage,
  });
  const side = useHostLanguage ? 'host' : 'guest';
  // Only an exact 0 hides the card: unknown hours still show it, and so does the host's side.
  if (side === 'guest' && screen === 'date-time' && hoursLeft === 0) return null;
  // A missing `cover` is not the same as one without hours. The first keeps the card on the guests
  // step, the second removes it.
  if (screen === 'guests' && cover && !cover.hours) return null;

  // Either text may be empty, and its line is then left out.
  const { title, description } = getBookingMembershipWords(guestPass, cover, screen, side, listingTimezone);

  return (
    <View style={[styles.card, !fullWidth && styles.sideMargins, style]}>
      <View style={styles.person}>
        <UserAvatar
          user={{ img_url: useHostLanguage ? booking?.user?.img_url : ownPhoto }}
          config={{ hideVerifications: true }}
          style={styles.photo}
        />
        <View style={styles.badge}>
          <Text preset="caption" weight="bold" color="white" numberOfLines={1} maxFontSizeMultiplier={1.3}>
            {(showsPass && pass?.name) || 'Member'}
          </Text>
        </View>
      </View>
      <View style={[styles.words, screen === 'date-time' && styles.changingWords]}>
        {!!title && (
          <Text preset="caption" weight="bold">
            {title}
          </Text>
        )}
        {!!description && (
          <Text preset="caption" color="secondary">
            {description}
          </Text>
        )}
      </View>
      {showsPass ? (
        <Image
          aria-hidden
          source={getPoolPassSmallCardSrc(pass?.type)}
          contentFit="contain"
          style={styles.pass}
        />
      ) : (
        <LagunexSvg icon="PassesColored" width={moderateScale(32)} height={moderateScale(32)} />
      )}
    </View>
  );
}

const PHOTO = moderateScale(44);

/**
 * The "30" appended to the card's accent colour is a hexadecimal alpha, 48 of 255 or about 19%, so
 * that colour token has to be a six-digit hex value. The badge's negative margin pulls it over the
 * lower edge of the photo.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: horizontalSpacing.midLarge,
    borderRadius: moderateScale(10),
    backgroundColor: `${colors['accent-500']}30`,
  },
  sideMargins: { marginHorizontal: horizontalSpacing.midLarge },
  person: { alignItems: 'center', maxWidth: '40%' },
  photo: { width: PHOTO, height: PHOTO },
  badge: {
    marginTop: -10,
    paddingHorizontal: horizontalSpacing.tiny,
    borderRadius: 5,
    backgroundColor: colors['background-accent'],
  },
  words: { flex: 1 },
  // Four lines, lest the times below move when the pass doesn't cover the pressed one.
  changingWords: { minHeight: 68, justifyContent: 'center' },
  pass: { width: moderateScale(32), height: moderateScale(52) },
});
