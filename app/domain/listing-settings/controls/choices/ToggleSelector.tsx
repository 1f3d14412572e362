/*
 * Edits a yes-or-no property, as a switch in the second onboarding and as a pill with a cross and
 * a check otherwise. Both show `isOn`, worked out from the draft first and the saved text second,
 * and both hand a real boolean to `setDraft`.
 */
import { colors, Icon, presets, radius, Toggle, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';
import { valueAsBoolean } from '@/domain/listing-settings/valueAsBoolean';

/**
 * Drawn in this order, "No" first. `as const` keeps the marks as literal names, which `Icon` can
 * check, rather than plain strings.
 */
const ANSWERS = [
  { answer: false, label: 'No', mark: 'x' },
  { answer: true, label: 'Yes', mark: 'check' },
] as const;

/** A setting that is on or off. */
export function ToggleSelector({ control, selector }: PropertyControlProps) {
  const { draft, setDraft } = usePropertyDraft({ control, selector });
  // `??` and not `||`: a draft of false has to win over a saved "true". Without a usable draft
  // only the exact text "true" counts as on, so null, an empty value or "True" is off.
  const isOn = valueAsBoolean(draft) ?? control.value === 'true';
  const isSecondGeneration = useOnboardingV2();

  return (
    <View style={styles.row}>
      <ControlHeading control={control} style={styles.words} />
      {isSecondGeneration ? (
        <Toggle
          variant="compact"
          value={isOn}
          onValueChange={setDraft}
          accessibilityLabel={control.label ?? undefined}
        />
      ) : (
        <View role="radiogroup" aria-label={control.label ?? undefined} style={styles.pill}>
          {ANSWERS.map(({ answer, label, mark }) => (
            <Touchable
              key={mark}
              role="radio"
              aria-label={label}
              aria-checked={answer === isOn}
              onPress={() => setDraft(answer)}
              style={[styles.half, answer === isOn && styles.chosen]}
            >
              <Icon name={mark} width={20} color={answer === isOn ? 'white' : 'gray-blue'} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The heading takes the free width, and its bottom margin is cleared to keep it centered beside
 * the switch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  words: { flex: 1, marginBottom: 0 },
  pill: { flexDirection: 'row', borderRadius: radius.full, backgroundColor: colors['gray-2'] },
  half: {
    width: 52,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  chosen: { backgroundColor: colors['background-accent'] },
});
