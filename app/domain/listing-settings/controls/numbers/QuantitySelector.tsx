/*
 * Counts something up and down between two limits and writes each new count to the property's
 * draft. Which look is drawn depends on the onboarding generation: the second uses the library's
 * number selector with the label beneath, the first a heading over two round buttons and a large
 * number. Neither look keeps a count of its own; both show what the draft holds.
 */
import { NumberSelectorInput, presets, Text, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { ControlSublabel } from '@/components/form/parts/ControlSublabel';
import { moderateScale } from '@/components/theme/scaling';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';

/**
 * The upper limit when the rules give none.
 */
const MOST = 999;

/** In the first generation, its form has no other title. */
const HEADS_ITS_FORM = 'number_of_parking_spaces';

/** How many of something there are, counted up and down. */
export function QuantitySelector({ control, selector, rules }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const isSecondGeneration = useOnboardingV2();
  const { minValue, maxValue } = getRules(rules, 'QuantitySelectorRules') ?? {};
  // Only null or a missing rule falls back, so a limit of 0 in the rules is respected.
  const min = minValue ?? 0;
  const max = maxValue ?? MOST;
  // An empty or unreadable draft counts as 0.
  const count = Number(value) || 0;

  // The hooks stand above this branch, so their order is the same for both generations.
  if (isSecondGeneration) {
    return (
      <View style={styles.centred}>
        <NumberSelectorInput
          size="lg"
          value={count}
          min={min}
          max={max}
          onChange={setDraft}
          accessibilityLabel={control.label ?? undefined}
        />
        <Typography color="secondary" style={styles.label}>
          {control.label}
        </Typography>
      </View>
    );
  }

  // These two buttons aren't disabled at the limits. The check inside each press does the work: at
  // 999 with no maximum in the rules, "More" leaves the draft alone. The "Fewer" button changes
  // its look at a count of 0, not at the minimum.
  return (
    <View>
      {control.fieldName === HEADS_ITS_FORM ? (
        <>
          <Text role="heading" preset="title-2" weight="bold">
            {control.label}
          </Text>
          <ControlSublabel>{control.sublabel}</ControlSublabel>
        </>
      ) : (
        <ControlHeading control={control} />
      )}
      <View style={styles.counter}>
        <Button
          preset={count === 0 ? 'inverseFab' : 'skyFab'}
          text="—"
          accessibilityLabel="Fewer"
          onPress={() => count > min && setDraft(count - 1)}
        />
        <Text preset="title-1" weight="bold" maxFontSizeMultiplier={1.2} style={styles.count}>
          {count}
        </Text>
        <Button
          preset="skyFab"
          text="+"
          textStyle={styles.plus}
          accessibilityLabel="More"
          onPress={() => count < max && setDraft(count + 1)}
        />
      </View>
    </View>
  );
}

/**
 * The large number and the plus scale their font size and line height together, so that the glyphs
 * keep fitting their lines.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: presets[3], paddingVertical: presets[4] },
  label: { textAlign: 'center' },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: presets[4],
    paddingBottom: presets[3],
  },
  // As wide as the dash.
  plus: { fontSize: moderateScale(22), lineHeight: moderateScale(26) },
  count: {
    // Three digits, or large ones, take more: in a fixed width they would break into two lines.
    minWidth: moderateScale(80),
    fontSize: moderateScale(60),
    lineHeight: moderateScale(72),
    textAlign: 'center',
  },
});
