/*
 * Frames each step of changing a booking with the same header, footer line and loading or failure
 * state. The booking comes from the edit context rather than from props, so a step has to be
 * rendered inside that context. While a payment runs, the frame also holds the screen in place.
 * The steps supply only their title, footer and content.
 */
import { usePreventRemove } from '@react-navigation/native';
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, moderateScale, ResponsiveImage, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { findCover } from '@/components/image/findCover';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { usePaymentLock } from '@/domain/payments/paymentLock';

type Props = {
  title: string;
  /** A small line above the title, in place of the booking's picture. */
  breadcrumbTitle?: string;
  /**
   * This and onLeftPress are not read here; they reach ScreenLayout with the rest of the header
   * props.
   */
  leftType?: 'left' | 'close';
  onLeftPress?(): void;
  footer: ReactNode;
  children: ReactNode;
};

/** The frame of the flow's steps, which waits for the booking. */
export function ChangeLayout({ footer, children, ...header }: Props) {
  // A booking already at hand outranks both other states: a refetch does not bring back the
  // loading state, and a failed one does not replace the step with the error. Only without a
  // booking does loading decide between waiting and the failure with its retry.
  const { booking, loading, refetch } = useEditBookingContext();
  // Whoever leaves while money moves would miss what came of it.
  const isPaying = usePaymentLock((state) => state.isPaying);
  // The empty callback means an attempt to leave is stopped without a message. The block lifts by
  // itself once isPaying turns false.
  usePreventRemove(isPaying, () => {});

  return (
    <ScreenLayout
      {...header}
      headerPreset="largeBold"
      addHorizontalSpacing
      loading={!booking && loading}
      error={!booking && !loading}
      errorComponent={<LoadFailure message="We couldn’t load this booking." onRetry={refetch} />}
      footer={<LinedFooter>{footer}</LinedFooter>}
    >
      {booking && !header.breadcrumbTitle && <ChangedBooking pool={booking.pool} />}
      {children}
    </ScreenLayout>
  );
}

/** The booking that is being changed. */
function ChangedBooking({ pool: { title, city, images } }: Pick<BookingInfo, 'pool'>) {
  // A pool without a usable cover shows just its title and city, with no gap kept for the picture.
  const cover = findCover(images);

  return (
    <View style={styles.card}>
      {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={2}>
          {title}
        </Text>
        {!!city && (
          <Text preset="subheadline" color="secondary" numberOfLines={1}>
            {city}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The words take the width that the picture leaves, so a long title wraps and is cut after two
 * lines instead of pushing past the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginBottom: presets[3],
    padding: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  picture: {
    width: moderateScale(96),
    height: moderateScale(72),
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2, paddingRight: presets[2] },
});
