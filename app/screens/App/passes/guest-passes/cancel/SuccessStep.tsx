import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { GuestPass } from '@/domain/passes/passFragments';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';
import { StepFrame } from '@/screens/App/passes/held-pass/StepFrame';

const TITLE = 'Your pass has been canceled';

export function SuccessStep({ guestPass, onFinish }: { guestPass: GuestPass; onFinish(): void }) {
  useAnnouncement(TITLE);

  return (
    <StepFrame isCentred action={{ preset: 'fullWidthBlack', text: 'Okay', onPress: onFinish }}>
      <StepNotice
        icon={
          <View style={styles.ring}>
            <LagunexSvg icon="Check" width={36} height={36} color={colors.blue} />
          </View>
        }
        title={TITLE}
      >
        <NoticeText>{describeRefund(guestPass).outcome}</NoticeText>
      </StepNotice>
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
});
