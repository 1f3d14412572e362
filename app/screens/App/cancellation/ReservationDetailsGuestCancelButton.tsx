/*
 * A red, centred text button, at least MIN_TARGET high, that hands a press to the caller's
 * onCancel and cancels nothing itself.
 */
import { MIN_TARGET, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

export const ReservationDetailsGuestCancelButton = ({ onCancel }: { onCancel(): void }) => (
  <Touchable onPress={onCancel} style={styles.button}>
    <Text weight="semibold" color="red">
      Cancel Reservation
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TARGET },
});
