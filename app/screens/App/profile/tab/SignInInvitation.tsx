/*
 * Shows a card that invites the user to log in or sign up. Its button runs the callback from
 * `useNeedsAuth`, which is given no required keys and `EnteredFrom.Auth` as the place of entry.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import { Button } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { WaterCard } from './WaterCard';

export function SignInInvitation() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });

  // The duck is decoration and hidden from screen readers. The arrow function around the callback
  // keeps the press event from reaching it as an argument.
  return (
    <WaterCard>
      <Duck aria-hidden width={88} height={88} />
      <View style={styles.words}>
        <Text role="heading" preset="title-3" style={styles.centred}>
          Come on in!
        </Text>
        <Text color="secondary" style={styles.centred}>
          Book a pool, save your favorites and chat with hosts.
        </Text>
      </View>
      <Button preset="fullWidthBlue" text="Log in or sign up" onPress={() => onNeedsAuthOrCompletion()} />
    </WaterCard>
  );
}

const styles = StyleSheet.create({
  words: { gap: presets[1] },
  centred: { textAlign: 'center' },
});
