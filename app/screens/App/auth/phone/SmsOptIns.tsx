/*
 * Shows the two SMS opt-in boxes and logs an event when one is on. The parent owns the choices: a
 * press reports only its kind, and the box changes once new choices come back as props.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAuthId } from '@/domain/account/gate/authId';

/** A choice is missing while nobody knows it. */
export type SmsChoices = { marketing?: boolean; transactional?: boolean };

/**
 * The literal types from "as const" let an event name be used below to pick the analytics method.
 */
const OPT_INS = {
  marketing: {
    label: 'I want to receive marketing/promotional notifications via text message.',
    event: 'userSelectedOptInSMSNotification',
  },
  transactional: {
    label: 'I want to receive account notifications via text message.',
    event: 'userSelectedOptInSMSAccountNotification',
  },
} as const;

type Props = { choices: SmsChoices; onToggle(kind: keyof SmsChoices): void };

export function SmsOptIns({ choices, onToggle }: Props) {
  return (
    <View style={styles.panel}>
      <OptIn kind="marketing" isOn={choices.marketing} onToggle={onToggle} />
      <OptIn kind="transactional" isOn={choices.transactional} onToggle={onToggle} />
    </View>
  );
}

function OptIn({
  kind,
  isOn,
  onToggle,
}: Pick<Props, 'onToggle'> & { kind: keyof SmsChoices; isOn?: boolean }) {
  const { label, event } = OPT_INS[kind];

  // Also runs on mount, so a box that arrives ticked is logged without a press. Turning it off
  // logs nothing, and turning it on again logs once more.
  useEffect(() => {
    if (isOn) SegmentService.client?.[event]({ authId: getAuthId() });
  }, [isOn, event]);

  // An undefined choice is announced as mixed and drawn with a fill of its own, since a plain
  // empty box would pass for a no.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isOn ?? 'mixed'}
      onPress={() => onToggle(kind)}
      style={styles.row}
    >
      <Checkbox isSquare selected={!!isOn} overrideStyle={isOn === undefined && styles.unknown} />
      <Text preset="subheadline-small" style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: presets[2], borderRadius: radius.md, backgroundColor: colors['blue-50'] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  label: { flex: 1 },
  unknown: { borderWidth: 0, backgroundColor: colors['background-quaternary'] },
});
