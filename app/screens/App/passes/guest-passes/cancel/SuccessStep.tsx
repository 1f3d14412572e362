import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { GuestPass } from '@/domain/passes/passFragments';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';
import { StepFrame } from '@/screens/App/passes/held-pass/StepFrame';

const TITLE = 'Your pass has been canceled';

export function SuccessStep({ guestPass, onFinish }: { guestPass: GuestPass; onFinish(): void }) {
  useAnnouncement(TITLE);

  return (
    <StepFrame isCentred action={{ preset: 'fullWidthBlack', text: 'Okay', onPress: onFinish }}>
      <View style={styles.ring}>
        <LagunexSvg icon="Check" width={36} height={36} color={colors.blue} />
      </View>
      <Text role="heading" preset="title-3" weight="bold" style={styles.words}>
        {TITLE}
      </Text>
      <Text preset="subheadline" color="secondary" style={styles.words}>
        {describeRefund(guestPass).outcome}
      </Text>
    </StepFrame>
  );
}

const RING = 80;

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    marginTop: presets[4],
    borderWidth: 3,
    borderRadius: radius.full,
    borderColor: colors.blue,
  },
  words: { textAlign: 'center' },
});
