import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '@/components/theme/Fonts';
import { TIC_OPTIONS } from '@/core/constants';
import { showError } from '@/core/toast/showError';
import { haptics } from '@/platform/haptics';
import { MultiSlider, type MultiSliderProps } from './MultiSlider';
import { StaticNumericInput } from './text/StaticNumericInput';

type SliderWithInputProps = Pick<
  MultiSliderProps,
  'values' | 'onValuesChange' | 'min' | 'max' | 'step' | 'enabledOne' | 'sliderLength'
> & {
  /** Hears what was typed as a whole number, at most `max`. The caller's own number then stands in the box. */
  onInputChange(value: number): void;
  inputDefaultValue?: string | number;
  inputEditable?: boolean;
  /** After the box, such as "Guests"; it names the control, too. */
  label?: string;
  /** On the other side, such as "Min 15". */
  inputRule?: string;
};

/** A number, typed or chosen on a track. */
export function SliderWithInput({
  values,
  onValuesChange,
  onInputChange,
  inputDefaultValue,
  min = 1,
  max,
  step = 1,
  inputEditable = true,
  enabledOne = true,
  label,
  inputRule,
  sliderLength,
}: SliderWithInputProps) {
  /** The text that is being typed. It may be empty or below 1, which the caller never hears of. */
  const [draft, setDraft] = useState<string>();

  function type(text: string) {
    // A refused comma would leave the digits around it as one number.
    const typed = Number(text.replace(',', '.'));
    if (Number.isNaN(typed)) {
      showError('Please enter a valid amount');
      return;
    }
    setDraft(typed > max ? undefined : text);
    if (text.trim() && typed >= 1) onInputChange(Math.min(Math.round(typed), max));
  }

  function slide(moved: number[]) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    setDraft(undefined);
    onValuesChange(moved);
  }

  return (
    <View>
      <View style={styles.row}>
        <Text preset="subheadline" color="secondary" style={styles.rule}>
          {inputRule}
        </Text>
        <StaticNumericInput
          value={draft ?? inputDefaultValue}
          editable={inputEditable}
          accessibilityLabel={label}
          handleOnChange={type}
          onBlur={() => setDraft(undefined)}
          overrideStyle={styles.box}
          textStyle={styles.number}
        />
        <Text weight="semibold">{label}</Text>
      </View>
      <MultiSlider
        hideLabel
        values={values}
        onValuesChange={slide}
        min={min}
        max={max}
        step={step}
        enabledOne={enabledOne}
        sliderLength={sliderLength}
        accessibilityLabel={label}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginBottom: presets[2] },
  rule: { flex: 1 },
  box: { backgroundColor: colors.white },
  number: { fontFamily: Fonts.Proxima_Bold },
});
