import { presets, Text, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlSublabel } from '@/components/form/parts/ControlSublabel';
import { StaticNumericInput } from '@/components/form/text/StaticNumericInput';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { useUserStore } from '@/core/stores/userStore';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';

/** A number that the host types. Lengths are kept in feet, also where they are typed in metres. */
export function NumericInput({ control, selector, rules }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const region = Localization(useUserStore((state) => state.user?.country_code));
  const { minValue, maxValue, measurement, icon } = getRules(rules, 'NumericInputRules') ?? {};
  const min = minValue || 0;
  const max = maxValue || Number.POSITIVE_INFINITY;
  const isMetric = measurement === 'size' && region.getRegion() === Region.AU;
  const unit = measurement ? region.getValuesFromRegion().measureSmall : undefined;

  /** While the host types, the box may hold what can't be kept yet: the 1 of a 12, where 5 is the least. */
  const [edit, setEdit] = useState<{ text: string; isOutside?: boolean }>();
  const saved = Number(value) || 0;
  const shown =
    edit?.text ?? String((isMetric ? Math.round(region.convertFeetToMeters(saved)) : saved) || '');
  const keep = (text: string) => (isMetric && text ? region.convertMetersToFeet(text).toFixed(2) : text);

  function type(typed: string) {
    // Feet are whole: with only its point dropped, a 41.01 that loses its last digit would become 410.
    const text = isMetric ? typed.replace(',', '.').replace(/[^\d.]/g, '') : typed.replace(/\..*|\D/g, '');
    const number = Number(keep(text));
    // No further digit could bring it back within the bounds.
    if (number > max) setEdit({ text: shown, isOutside: true });
    else setEdit({ text, isOutside: text !== '' && number < min });
    if (min <= number && number <= max) setDraft(keep(text));
  }

  function settle() {
    // Metres are rounded when they are read back, so those that were typed stay as long as they hold.
    const isKept = isMetric && edit && keep(edit.text) === value;
    setEdit(isKept ? { text: edit.text } : undefined);
  }

  return (
    <View style={styles.row}>
      {!!icon && <LagunexSvg icon={icon} />}
      <View style={styles.words}>
        <Text color="secondary" weight="semibold">
          {control.label}
        </Text>
        <ControlSublabel>{control.sublabel}</ControlSublabel>
      </View>
      <StaticNumericInput
        isControlled
        value={shown}
        hasDecimals={isMetric}
        suffix={unit}
        handleOnChange={type}
        onBlur={settle}
        accessibilityLabel={control.label ?? undefined}
      />
      {/* Android drops a view that is there for its live region alone. */}
      <View collapsable={false} aria-live="polite" style={styles.bounds}>
        {edit?.isOutside && (
          <Typography size="xs" color="text-secondary">
            {describeBounds(min, max, isMetric ? region.convertFeetToMeters : undefined, unit)}
          </Typography>
        )}
      </View>
    </View>
  );
}

function describeBounds(min: number, max: number, convert = (feet: number) => feet, unit = '') {
  // Rounded inwards, so that a number within what is said is also within the bounds.
  const least = Math.ceil(convert(min) * 10) / 10;
  const most = Math.floor(convert(max) * 10) / 10;
  const text = !min
    ? `At most ${most}`
    : max === Number.POSITIVE_INFINITY
      ? `At least ${least}`
      : `From ${least} to ${most}`;
  return `${text} ${unit}`.trim();
}

const styles = StyleSheet.create({
  // Inputs that follow each other stand closer together.
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginBottom: presets[3] - presets[4] },
  words: { flex: 1 },
  // In the gap below, so that nothing moves while a number is typed.
  bounds: { position: 'absolute', top: '100%', right: 0 },
});
