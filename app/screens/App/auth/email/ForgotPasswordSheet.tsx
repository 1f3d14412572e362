import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type BottomSheetProps, Header, type SheetHandle, useSnapPoints } from '@/components';
import { Option } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAuthId } from '@/domain/account/gate/authId';
import { RecoveryRow } from './RecoveryRow';

const TITLE = 'Forgot password';
const TRACKED_AS = { smsLoginCode: Option.SMS, resetPassword: Option.Reset };

export type RecoveryChoice = keyof typeof TRACKED_AS;

type Props = Omit<BottomSheetProps, 'forwardRef' | 'children'> & {
  ref: Ref<SheetHandle>;
  hasMobile: boolean;
  onSelectOption(choice: RecoveryChoice): void;
  onClose(): void;
};

export function ForgotPasswordSheet({ ref, hasMobile, onSelectOption, onClose, ...sheet }: Props) {
  const snapPoints = useSnapPoints(40, 290);

  function choose(choice: RecoveryChoice) {
    SegmentService.client?.userLeadSelectedForgotPasswordOption({
      authId: getAuthId(),
      option: TRACKED_AS[choice],
    });
    onSelectOption(choice);
  }

  return (
    <BottomSheet
      isModal
      forwardRef={ref}
      snapPoints={snapPoints}
      enablePanDownToClose={false}
      fixFontScaling
      accessibilityLabel={TITLE}
      onClose={onClose}
      {...sheet}
    >
      <Header
        preset="largeBold"
        headerText={TITLE}
        leftIcon
        back={false}
        onLeftPress={onClose}
        style={styles.sides}
      />
      <View style={styles.sides}>
        {hasMobile && (
          <RecoveryRow
            icon="Sms"
            label="SMS login code"
            hasSeparator
            onPress={() => choose('smsLoginCode')}
          />
        )}
        <RecoveryRow icon="Lock" label="Reset password" onPress={() => choose('resetPassword')} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sides: { paddingHorizontal: presets[4] },
});
