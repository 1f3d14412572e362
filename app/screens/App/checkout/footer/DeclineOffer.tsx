import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSubmit } from '@/components';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showError } from '@/core/toast/showError';
import { declineBookingSpecialOffer } from '@/domain/bookings/declineBookingSpecialOffer';
import { systemAlert } from '@/platform/systemAlert';

type Props = {
  bookingId: string | number;
  disabled: boolean;
  mayDecline(): Promise<boolean>;
  /** In place of going back to where the offer was read. */
  onDeclined?(): void;
};

export function DeclineOffer({ bookingId, disabled, mayDecline, onDeclined = RootNavigation.goBack }: Props) {
  const [send] = useMutation(declineBookingSpecialOffer, { context: ownErrors.context, onError() {} });
  const [decline, isDeclining] = useSubmit(async (isInFront) => {
    if (!(await mayDecline())) return;
    const { done, message } = readMutationAnswer(
      await send({ variables: { data: { booking_id: Number(bookingId) } } }),
    );
    if (!done) return showError(message ?? 'The offer could not be declined. Please try again.');
    if (isInFront()) onDeclined();
  });

  const ask = () =>
    systemAlert.show(
      'Decline this offer?',
      'You can still book the space at its usual price.',
      [
        { text: 'Keep it', style: 'cancel' },
        { text: 'Decline', style: 'destructive', onPress: decline },
      ],
      { cancelable: true },
    );

  return (
    <Touchable disabled={disabled || isDeclining} onPress={ask} style={styles.link}>
      <Text preset="subheadline" weight="semibold" color="red" style={styles.text}>
        Decline special offer
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
