/*
 * Offers the ways to recover from a forgotten password in a bottom sheet. A pressed row is first
 * tracked and then passed to the parent, which closes the sheet and navigates. The parent opens
 * and closes it through the ref, so nothing here keeps track of whether it is showing.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  type BottomSheetProps,
  Header,
  type IconName,
  LagunexSvg,
  type SheetHandle,
  useSnapPoints,
} from '@/components';
import { Option } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAuthId } from '@/domain/account/gate/authId';

const TITLE = 'Forgot password';
/**
 * Also the source of `RecoveryChoice`: a new key here widens that type, and every choice thus has
 * a value to be tracked as.
 */
const TRACKED_AS = { smsLoginCode: Option.SMS, resetPassword: Option.Reset };

export type RecoveryChoice = keyof typeof TRACKED_AS;

/**
 * `forwardRef` and `children` are left out because the component fills them itself; callers pass a
 * plain `ref`.
 */
type Props = Omit<BottomSheetProps, 'forwardRef' | 'children'> & {
  ref: Ref<SheetHandle>;
  hasMobile: boolean;
  onSelectOption(choice: RecoveryChoice): void;
  onClose(): void;
};

export function ForgotPasswordSheet({ ref, hasMobile, onSelectOption, onClose, ...sheet }: Props) {
  const snapPoints = useSnapPoints(40, 290);

  // Doesn't close the sheet, so whoever handles `onSelectOption` has to.
  function choose(choice: RecoveryChoice) {
    SegmentService.client?.userLeadSelectedForgotPasswordOption({
      authId: getAuthId(),
      option: TRACKED_AS[choice],
    });
    onSelectOption(choice);
  }

  // Dragging down is switched off, which leaves the header's left button as the way out drawn
  // here. The remaining props come last and may override these settings, but not `onClose`, which
  // was taken out above.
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

type RecoveryRowProps = { icon: IconName; label: string; hasSeparator?: boolean; onPress(): void };

/**
 * The separator belongs to the upper row, so when the SMS row is hidden for want of a number, no
 * stray line remains above the other one.
 */
function RecoveryRow({ icon, label, hasSeparator = false, onPress }: RecoveryRowProps) {
  return (
    <Touchable onPress={onPress} style={[styles.row, hasSeparator && styles.separated]}>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} width={25} height={25} color={colors['accent-500']} />
      </View>
      <Text weight="semibold" style={styles.label}>
        {label}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sides: { paddingHorizontal: presets[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  separated: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  disc: { padding: 10, borderRadius: radius.full, backgroundColor: colors['accent-100'] },
  label: { flex: 1 },
});
