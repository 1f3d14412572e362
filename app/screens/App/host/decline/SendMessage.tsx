import { usePreventRemove } from '@react-navigation/native';
import { colors } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Text, TextArea, useSubmit } from '@/components';
import { openHostHome } from '@/core/links/hostTargets';
import { LONGEST_DECLINE_NOTE, useDeclineReservation } from '@/domain/hosting/decline/useDeclineReservation';
import { useDeclineReservationContext } from './DeclineReservation';
import { DeclineScreen } from './DeclineScreen';

export function SendMessage() {
  const { state, afterChange, tracked } = useDeclineReservationContext();
  const [message, setMessage] = useState('');
  const [isDeclined, setDeclined] = useState(false);
  const decline = useDeclineReservation(tracked);

  const [submit, isSending] = useSubmit(async () => {
    if (!(await decline(state.decline_reason, message))) return;
    afterChange?.();
    setDeclined(true);
  });
  // What is sent can't be taken back, so nobody leaves before the answer.
  usePreventRemove(isSending && !isDeclined, () => {});
  useEffect(() => {
    if (isDeclined) openHostHome();
  }, [isDeclined]);

  return (
    <DeclineScreen
      preset="scroll"
      footer={
        <Button
          preset="fullWidthSummerSun"
          text="Decline"
          loading={isSending}
          disabled={!message}
          onPress={submit}
        />
      }
    >
      <Text role="heading" preset="h3" text="Send a message to your guest" />
      <Text preset="h5" weight="regular">
        Let your guest know why you have to decline their reservation.
      </Text>
      <View>
        <TextArea
          hideLabel
          label="Your message"
          value={message}
          onChangeText={setMessage}
          editable={!isSending}
          maxLength={LONGEST_DECLINE_NOTE}
          placeholder="Let your guest know why..."
          inputStyle={styles.message}
        />
        <Text preset="h6" weight="regular" color={colors['text-secondary']} style={styles.count}>
          {message.length} / {LONGEST_DECLINE_NOTE}
        </Text>
      </View>
    </DeclineScreen>
  );
}

const styles = StyleSheet.create({
  message: { height: 150 },
  count: { textAlign: 'right', paddingTop: 4 },
});
