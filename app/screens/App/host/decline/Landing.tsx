import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, Text, UserAvatar } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { type DeclineProps, useDeclineReservationContext } from './DeclineReservation';
import { DeclineScreen } from './DeclineScreen';

export function Landing({ navigation }: DeclineProps<'Landing'>) {
  const { reservation, tracked, leave } = useDeclineReservationContext();
  const { user, host_will_earn, poolPrivate } = reservation;
  const earnings = Localization(poolPrivate?.country_code).formatCurrency(host_will_earn);

  return (
    <DeclineScreen
      preset="fixed"
      headerLeftPress={leave}
      footer={
        <View>
          <Button
            preset="fullWidthSummerSun"
            text="Decline"
            onPress={() => {
              SegmentService.client?.hostPressedContinueDecline(tracked);
              navigation.navigate('SelectReason');
            }}
          />
          <Button
            preset="fullWidthBare"
            text="Nevermind"
            textStyle={{ color: colors['accent-950'] }}
            onPress={() => {
              SegmentService.client?.hostPressedNevermindDecline(tracked);
              leave();
            }}
          />
        </View>
      }
    >
      <View style={styles.question}>
        <UserAvatar size="l" profileImg={user.img_url} />
        <Text role="heading" weight="bold" style={[styles.title, styles.centred]}>
          Are you sure you want to decline?
        </Text>
        <Text preset="h5" weight="regular" style={styles.centred}>
          {/* A visit that a pass pays for earns nothing by itself. */}
          {host_will_earn > 0 && `You will miss out on ${earnings} from this reservation. `}
          Declining too many requests may result in penalties.
        </Text>
      </View>
    </DeclineScreen>
  );
}

const styles = StyleSheet.create({
  question: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  title: { fontSize: 26 },
  centred: { textAlign: 'center' },
});
