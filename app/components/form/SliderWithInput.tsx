import { colors, presets, Slider, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/frames/outOfReach';
import { Fonts } from '@/components/theme/Fonts';
import { moderateScale } from '@/components/theme/scaling';
import { TIC_OPTIONS } from '@/core/constants';
import { showError } from '@/core/toast/showError';
import { haptics } from '@/platform/haptics';
import { StaticNumericInput } from './StaticNumericInput';

const THUMB = moderateScale(30);

export type SliderWithInputProps = {
  /** One value, for the one marker. */
  values: readonly number[];
  onValuesChange(values: number[]): void;
  /** Hears what was typed, at most `max`. The caller's own number then stands in the box. */
  onInputChange(value: number): void;
  inputDefaultValue?: string | number;
  min?: number;
  max: number;
  step?: number;
  inputEditable?: boolean;
  /** The marker can be moved. */
  enabledOne?: boolean;
  /** After the box, such as "Guests"; it names the control, too. */
  label?: string;
  /** On the other side, such as "Min 15". */
  inputRule?: string;
  /** By default, as long as there is room. */
  sliderLength?: number;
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
  /** While it is typed, the box shows what the caller has no number for: nothing yet, or the start of one. */
  const [draft, setDraft] = useState<string>();

  function type(text: string) {
    const typed = Number(text);
    if (Number.isNaN(typed)) {
      showError('Please enter a valid amount');
      return;
    }
    setDraft(typed > max ? undefined : text);
    if (text.trim() && typed >= 1) onInputChange(Math.min(typed, max));
  }

  function slide(value: number) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    setDraft(undefined);
    onValuesChange([value]);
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
      <View {...outOfReach(!enabledOne)} style={[{ width: sliderLength }, !enabledOne && styles.locked]}>
        <Slider
          value={values[0] ?? min}
          onValueChange={slide}
          minimumValue={min}
          maximumValue={max}
          step={step}
          accessibilityLabel={label}
          thumb={{ width: THUMB, render: () => <View style={styles.thumb} /> }}
          partStyles={{ rail: styles.rail, fill: styles.rail }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginBottom: presets[2] },
  rule: { flex: 1 },
  box: { backgroundColor: colors.white },
  number: { fontFamily: Fonts.Proxima_Bold },
  locked: { opacity: 0.5, pointerEvents: 'none' },
  rail: { height: 3 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: colors['border-accent'],
    backgroundColor: colors.white,
  },
});
