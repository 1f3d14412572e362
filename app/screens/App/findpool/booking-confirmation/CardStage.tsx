/*
 * Lays out a title, the card of the booking and optional content below it in a scrolling column.
 * An optional button sits beneath that column, outside the scrolling part, so it stays in view
 * however long the content is. The booking supplies the card's texts and cover.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { BookingInstantCard } from './BookingInstantCard';

type Props = {
  booking: ConfirmedBooking;
  title: ReactNode;
  /**
   * Passed straight on to the card, which also calls it when the picture fails.
   */
  onImageLoaded?(): void;
  /** Drawn below the card. */
  children?: ReactNode;
  /** For a stage that does not end by itself. */
  button?: { text: string; onPress(): void };
};

/** A title above the card of the booking. */
export function CardStage({ booking, title, onImageLoaded, children, button }: Props) {
  // The top inset pads the scrolled content; the bottom one is applied only where there is a
  // button.
  const { top, bottom } = useSafeAreaInsets();
  const { listing, selectedDate, startTime, endTime } = booking;

  // Content below the card makes its picture smaller, 0.24 of the window's height. Otherwise
  // `undefined` is passed, which lets the card's own default of 0.36 apply.
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={[styles.stage, { paddingTop: top + presets[4] }]}>
        <View style={styles.title}>{title}</View>
        <BookingInstantCard
          poolTitle={listing.title ?? ''}
          imageURL={findCover(listing.images)?.url}
          date={selectedDate}
          startTime={startTime}
          endTime={endTime}
          pictureShare={children ? 0.24 : undefined}
          onImageLoaded={onImageLoaded}
        />
        {children}
      </ScrollView>
      {button && (
        <View style={[styles.footer, { paddingBottom: bottom + presets[4] }]}>
          <Button preset="fullWidthPrimary" {...button} />
        </View>
      )}
    </>
  );
}

/**
 * `flexGrow` lets short content fill the height, so it is centred; longer content simply scrolls.
 */
const styles = StyleSheet.create({
  stage: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: presets[4],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { gap: presets[3] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
