import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenStatusBar } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { InstantConfirmation } from './InstantConfirmation';
import { PostBookingNotificationRequestModal } from './notifications/PostBookingNotificationRequestModal';
import { RequestSent } from './RequestSent';
import { useWayOut } from './useWayOut';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingConfirmationScreen: { booking: ConfirmedBooking };
  }
}

/** The end of every booking: it stands, or the host has been asked. */
export function BookingConfirmationScreen(props: ScreenProps<'BookingConfirmationScreen'>) {
  const { booking } = props.route.params;
  const { leave, isAsking, setIsAsking } = useWayOut(props);
  const Stage = booking.isInstant ? InstantConfirmation : RequestSent;

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="dark-content" />
      <Stage booking={booking} leave={leave} />
      <PostBookingNotificationRequestModal visible={isAsking} setVisible={setIsAsking} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
