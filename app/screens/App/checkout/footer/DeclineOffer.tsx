/*
 * Shows a link that declines a special offer after the guest has confirmed it in an alert. The
 * confirmed press checks the offer again, sends the decline, reports any message, and then leaves
 * the screen or runs what the caller gave instead. The link stays disabled until that is over.
 */
import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSubmit } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showError } from '@/core/toast/showError';
import { systemAlert } from '@/platform/systemAlert';
import { sendDecline } from './sendDecline';

type Props = {
  bookingId: string | number;
  /** As on the screen. */
  offerId?: string;
  disabled: boolean;
  /**
   * Expected to tell the guest the reason itself, as a no ends the decline without a word here.
   */
  mayDecline(): Promise<boolean>;
  /** In place of going back to where the offer was read. */
  onDeclined?(): void;
};

export function DeclineOffer({
  bookingId,
  offerId,
  disabled,
  mayDecline,
  onDeclined = RootNavigation.goBack,
}: Props) {
  const client = useApolloClient();
  // A message does not mean failure: it may say that another offer was declined too, so `done` is
  // looked at separately.
  const [decline, isDeclining] = useSubmit(async (isInFront) => {
    if (!(await mayDecline())) return;
    const { done, message } = await sendDecline(client, bookingId, offerId);
    if (message) showError(message);
    if (!done) return;
    // The guest may have moved on during the requests. Going back then would close a screen that
    // has nothing to do with the offer.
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
