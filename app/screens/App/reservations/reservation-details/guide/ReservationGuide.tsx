import { useNavigation } from '@react-navigation/native';
import { Button, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  DoubleTapGuard,
  horizontalSpacing,
  ScreenLayout,
  type ScreenScrollHandle,
  type SheetHandle,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ReadGuide } from '@/domain/bookings/reservationGuide';
import { HostRulesSheet } from '@/domain/listings/rules/HostRulesSheet';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { useReservationActions } from '@/screens/App/reservations/reservation-details/useReservationActions';
import { GuestSafety } from './GuestSafety';
import { GuideSection } from './GuideSection';
import { GuidePage, guidePages } from './guidePages';
import { HostProtection } from './HostProtection';
import type { ReservationGuideParams } from './ReservationGuideParams';

/** The banners' own proportions. */
const RATIO = 230 / 390;

type Props = { route: { params: ReservationGuideParams } };

/** Three pages to read before a stay. */
export function ReservationGuide({ route }: Props) {
  const { isHost, reservation } = route.params;
  const { updateReadGuide } = useReservationContext();
  const navigation = useNavigation();
  const { isAttendee } = usePostBookingInvite({ reservation });
  const { makeChanges } = useReservationActions(reservation);
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(GuidePage.One);
  const scroll = useRef<ScreenScrollHandle>(null);
  const rules = useRef<SheetHandle>(null);

  const bookingId = Number.parseInt(reservation.id, 10);
  const isLast = page === GuidePage.Three;
  const { Banner, tips } = guidePages[isHost ? 'host' : 'guest'][page];

  function turnPage() {
    const event = isHost ? 'hostPressedNextPageTrustAndSafety' : 'guestPressedNextPageTrustAndSafety';
    SegmentService.client?.[event]({ bookingId, currentPageNumber: page });
    scroll.current?.scrollToPosition(0, 0, false);
    setPage(page + 1);
  }

  function finish() {
    const event = isHost ? 'hostPressedAwesomeThanksButton' : 'guestPressedAwesomeThanksButton';
    SegmentService.client?.[event]({ bookingId });
    updateReadGuide(ReadGuide.ThanksForReading);
    navigation.goBack();
  }

  return (
    <>
      <ScreenLayout
        leftType="close"
        title={`${page} of ${GuidePage.Three}`}
        scrollViewRef={scroll}
        footer={
          <View style={styles.footer}>
            {/* A second tap must not turn the page that has just come up. */}
            <DoubleTapGuard key={page}>
              <Button size="xl" buttonStyle="capsule" fullWidth onPress={isLast ? finish : turnPage}>
                {isLast ? 'Awesome, thanks!' : 'Next'}
              </Button>
            </DoubleTapGuard>
          </View>
        }
      >
        <Banner aria-hidden width="100%" height={width * RATIO} />
        <View style={styles.sections}>
          {tips?.map((tip) => (
            <GuideSection key={tip.heading} {...tip} />
          ))}
          {!tips && isHost && <HostProtection />}
          {!tips && !isHost && (
            <GuestSafety
              onSeeRules={() => rules.current?.present()}
              onRequestChanges={isAttendee ? undefined : makeChanges}
            />
          )}
        </View>
      </ScreenLayout>
      <HostRulesSheet forwardRef={rules} pool={reservation.poolPrivate} />
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: presets[4], paddingTop: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
