import { colors, presets, Text } from 'korvane';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RadioController } from '@/components/controls/RadioController';
import { TextArea } from '@/components/form/text/TextArea';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { moderateScale } from '@/components/theme/scaling';
import { isDeepEqual } from '@/core/isDeepEqual';
import { OTHER_REASON } from './Reason';
import { ReasonRow } from './ReasonRow';
import { shuffleReasons } from './shuffleReasons';

type Labelled = {
  label: string;
  /** What `reasonRef` gets in place of the label. */
  value?: string;
};

type Props = {
  /** "Other" asks for a note. */
  reasons: readonly Labelled[];
  /** Holds the chosen reason. The owner reads both holders once it sends them. */
  reasonRef: RefObject<string | undefined>;
  /** Empty unless the reason is "Other". */
  noteRef: RefObject<string>;
  notePlaceholder?: string;
  /** What the reasons are for. */
  accessibilityLabel?: string;
};

/** Why somebody cancels: one reason of a shuffled list, or their own words. */
export function Reasons({
  reasons,
  reasonRef,
  noteRef,
  notePlaceholder = "Let us know why you're cancelling your Pass",
  accessibilityLabel,
}: Props) {
  const { isInSheet } = useEnclosingSheet();
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState<string>();
  const [shown, setShown] = useState(() => ({ from: reasons, order: arrange(reasons) }));

  // By value: a new array of the same reasons moves no row under a finger.
  if (!isDeepEqual(shown.from, reasons)) setShown({ from: reasons, order: arrange(reasons) });

  const takesNote = chosen === OTHER_REASON;
  useEffect(() => {
    if (!takesNote) noteRef.current = '';
  }, [takesNote, noteRef]);

  return (
    <View style={[styles.picker, { paddingBottom: isInSheet ? 0 : bottom }]}>
      <View role="radiogroup" aria-label={accessibilityLabel}>
        {shown.order.map(({ label, value = label }) => (
          <ReasonRow
            key={label}
            isChosen={label === chosen}
            isLast={label === OTHER_REASON}
            onPress={() => {
              reasonRef.current = value;
              setChosen(label);
            }}
          >
            <Text preset="subheadline" weight="regular" color="secondary" style={styles.label}>
              {label}
            </Text>
            <RadioController isSelected={label === chosen} />
          </ReasonRow>
        ))}
      </View>
      {takesNote && (
        <TextArea
          // The field may open below the screen's edge. Its focus scrolls it into sight.
          autoFocus
          hideLabel
          label={notePlaceholder}
          placeholder={notePlaceholder}
          isBottomSheet={isInSheet}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          onChangeText={(note) => {
            noteRef.current = note;
          }}
          style={styles.note}
          inputStyle={styles.input}
        />
      )}
    </View>
  );
}

function arrange(reasons: readonly Labelled[]) {
  const other = reasons.find(({ label }) => label === OTHER_REASON);
  const shuffled = shuffleReasons(reasons.filter(({ label }) => label !== OTHER_REASON));
  return other ? [...shuffled, other] : shuffled;
}

const styles = StyleSheet.create({
  picker: { flexGrow: 1, gap: presets[2] },
  label: { flex: 1 },
  note: { marginTop: 0, paddingHorizontal: 10, paddingVertical: 10, borderColor: colors['border-primary'] },
  input: { height: moderateScale(80) },
});
