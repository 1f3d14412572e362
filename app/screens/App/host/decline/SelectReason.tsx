import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, ReasonSelect, Text } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { type DeclineProps, useDeclineReservationContext } from './DeclineReservation';
import { DeclineScreen } from './DeclineScreen';

const QUESTION = "What's your reason for declining?";

export function SelectReason({ navigation }: DeclineProps<'SelectReason'>) {
  const { state, setState, tracked, leave } = useDeclineReservationContext();
  const { decline_reason } = state;

  return (
    <DeclineScreen
      preset="fixed"
      footer={
        <View style={styles.choices}>
          <Button
            preset="halfWidthBare"
            text="Nevermind"
            textStyle={{ color: colors['accent-950'] }}
            onPress={() => {
              SegmentService.client?.hostPressedNevermindDecline(tracked);
              leave();
            }}
          />
          <Button
            preset="halfWidthSummerSun"
            text="Next"
            disabled={!decline_reason}
            onPress={() => {
              SegmentService.client?.hostSelectedDeclineReason({
                ...tracked,
                reasonSelected: decline_reason,
              });
              navigation.navigate('SendMessage');
            }}
          />
        </View>
      }
    >
      <Text role="heading" preset="h3" text={QUESTION} />
      <ReasonSelect
        reasons={hostDeclineReservationReasons}
        initialReason={decline_reason ? { label: decline_reason } : undefined}
        accessibilityLabel={QUESTION}
        onSelect={({ label }) => setState({ ...state, decline_reason: label })}
      />
    </DeclineScreen>
  );
}

const styles = StyleSheet.create({ choices: { flexDirection: 'row', justifyContent: 'space-between' } });
