/*
 * Shows a sheet in which a host asks for a monitor for one booking and then learns how that ended.
 * The button runs request under payOnce: it confirms the offer, asks for the service and moves the
 * status to booked or failed, or leaves it alone if the outcome is unknown. The status decides the
 * words and the icon. Dismissing the sheet runs finish, which resets it and, after a success,
 * hands the monitor to the page through the context and the route's params.
 */
import { presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, LagunexSvg, type SheetHandle } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { confirmOffer } from './latestOffer';
import { NewBadge } from './NewBadge';
import { readFirstName } from './readFirstName';
import { requestService } from './requestService';
import { storeServiceData } from './storeServiceData';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /**
   * While this is missing, the button names no price.
   */
  monitorData?: ServiceAvailability;
  /** The booking has changed while the sheet was open. */
  onNewPrice?(latest: ServiceAvailability): void;
  bookingId: number;
};

/** Hires a monitor, who looks after the booking for its host. Its earnings pay for that. */
export function RequestMonitorSheet({ sheetRef, monitorData, onNewPrice = () => {}, bookingId }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const details = useReservationContext();
  // Comes from the payment lock and not from this component's state. While it is held, the layout
  // shows loading and neither a swipe nor a press on the backdrop closes the sheet.
  const isRequesting = usePaymentLock((state) => state.isPaying);
  const [status, setStatus] = useState<MonitorRequestStatus>('not_initiated');
  // Once somebody is booked nobody is on offer any more, and the page below may know that already.
  const [booked, setBooked] = useState<ServiceAvailability>();
  const { icon, title, body, button } = describeMonitorRequest(
    status,
    booked ?? monitorData,
    details.reservation?.poolPrivate.country_code,
  );
  const isAsking = status === 'not_initiated';

  async function request() {
    // Taken before the first wait, so that a sign-out during either request is noticed. It is
    // asked again after each one, before anything is stored or shown.
    const hasSignedOut = watchSession();
    const shown = { offer: monitorData, show: onNewPrice };
    // Gets what the host sees and the callback for a newer price. Without an offer in return,
    // request stops and the sheet goes on asking, so the host can press again at the new price.
    const offer = await confirmOffer(client, 'monitor', bookingId, shown);
    if (!offer || hasSignedOut()) return;
    // isBooked has three outcomes: true, false, and undefined when the answer never settled it.
    // Testing it for falsiness alone would report an unknown outcome as a failure.
    const { isBooked, message, error } = await requestService(client, 'monitor', { bookingId });
    if (hasSignedOut()) return;
    // Nobody knows whether it went through, so "You will not be charged" might not be true.
    if (isBooked === undefined) return showError(message ?? 'Please try again.');
    if (isBooked) {
      // Stores the offer just confirmed, not monitorData, which is what the sheet held when the
      // button was pressed.
      storeServiceData(bookingId, offer);
      setBooked(offer);
      setStatus('booked');
      showToast({ type: ToastTypes.API_SUCCESS, text1: 'Booking Sucessfull' });
    } else {
      // The button now only dismisses the sheet. To try again, the host opens it anew, after
      // finish has reset the status.
      setStatus('failed');
      Logger.ddReport({
        name: 'Error Booking Monitor',
        message: `There was an error booking the Monitor \n ${error}`,
      });
    }
  }

  // Runs however the sheet was closed. The setters do not alter status and booked within this
  // call, which keep the values of their render, so the checks and uses below still see how the
  // request ended.
  function finish() {
    setStatus('not_initiated');
    setBooked(undefined);
    // Closing the sheet unasked or after a failure ends here, so the opener hears of no change.
    if (status !== 'booked') return;
    details.setLifeguardOrMonitorServiceData(booked);
    details.setBookedLifeguardOrMonitor(true);
    details.setReservationChanged(true);
    // The page is open already, and keeps what its opener wants to hear.
    navigation.navigate('ReservationDetails', {
      bookingId,
      isHost: true,
      lifeguardOrMonitorServiceData: booked,
      bookedLifeguardOrMonitor: true,
      refresh: true,
    });
  }

  // One button does two jobs: while asking it starts the request, and afterwards it dismisses the
  // sheet, which brings finish about.
  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      // Whoever left now would not learn how it ended.
      enableGestureToClose={!isRequesting}
      backdropPressBehavior={isRequesting ? 'none' : 'close'}
      accessibilityLabel={title}
      onDismiss={finish}
    >
      <ScreenLayout insideSheet hideHeader addHorizontalSpacing loading={isRequesting}>
        <View style={[styles.body, !isAsking && styles.centred, { paddingBottom: bottom + presets[3] }]}>
          <LagunexSvg icon={icon} width={45} height={45} />
          <View style={styles.titleRow}>
            <Text
              role="heading"
              preset="headline"
              weight="extrabold"
              style={[styles.title, !isAsking && styles.centredWords]}
            >
              {title}
            </Text>
            {isAsking && <NewBadge />}
          </View>
          <Text preset="caption" weight="medium" color="secondary" style={!isAsking && styles.centredWords}>
            {body}
          </Text>
          <Button
            preset="fullWidthPrimary"
            text={button}
            style={styles.button}
            onPress={() => (isAsking ? void payOnce(request) : sheet.current?.dismiss())}
          />
          {isAsking && (
            <Text preset="subheadline-small" weight="medium" color="secondary">
              <Text preset="subheadline-small" weight="medium" color="blue">
                {'No upfront payment: '}
              </Text>
              Monitor fees will be subtracted from your booking earnings after the booking is completed.
            </Text>
          )}
        </View>
      </ScreenLayout>
    </CustomSheet>
  );
}

/**
 * Starts at not_initiated and returns there only through finish. An unknown outcome has no status
 * of its own: it stays not_initiated, with an error shown.
 */
type MonitorRequestStatus = 'not_initiated' | 'booked' | 'failed';

/** What the sheet says at each stage. */
function describeMonitorRequest(
  status: MonitorRequestStatus,
  monitor?: ServiceAvailability | null,
  countryCode?: string,
) {
  const name = readFirstName(monitor);
  const price = monitor?.service?.price;
  // Null and undefined both leave the price out, but 0 would be shown. With country CA and a price
  // of 84, the button reads "Request a monitor for CAD $84".
  const cost = price == null ? '' : ` for ${Localization(countryCode).formatCurrency(price)}`;
  // Each status has its case, so there is no default. A new status without one would return
  // undefined, which the caller cannot destructure.
  switch (status) {
    case 'not_initiated':
      return {
        icon: 'LifeMonitor',
        title: 'Request a monitor',
        body: 'Host without the hassle. Hire a monitor to manage your booking and coordinate with the guest for you. Monitors are local and can show up to your location, if needed.',
        button: `Request a monitor${cost}`,
      };
    case 'booked':
      return {
        icon: 'LifeMonitor',
        title: `Meet your monitor, ${name} !`,
        body: `${name} will arrive 15 minutes before the booking start time, will check your guests in, ensure a correct guest count and that l your guests leave on time. `,
        button: 'Sounds great',
      };
    case 'failed':
      return {
        icon: 'LifeMonitorFailed',
        title: 'We weren’t able to fulfill your monitor request',
        body: 'No monitors were available to take on this booking.  You will not be charged for your request.',
        button: 'Okay',
      };
  }
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[2] },
  centred: { alignItems: 'center' },
  centredWords: { textAlign: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
  button: { marginTop: presets[2] },
});
