/*
 * Lets a host drag a number along a track and writes each change to the property's draft. The
 * draft's value is read back as the position of the thumb and, for a known measurement, as a line
 * of text above the track. One formatter serves both that line and the value described for
 * accessibility, so the two agree.
 */
import { colors, presets, Slider, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { moderateScale } from '@/components/theme/scaling';
import { Localization } from '@/core/localization/Localization';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';

/**
 * Given to the slider as the thumb's width and used for the drawn circle as well; the two have to
 * match.
 */
const THUMB = moderateScale(30);
/**
 * The end of a track whose rules name no maximum. It gives way to a larger stored number: 250
 * stretches the track to 250.
 */
const FAR_END = 100;

/** A size that needn't be exact, chosen on a track. */
export function NumericSlider({ control, selector, rules }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const { minValue, maxValue, increments, measurement } = getRules(rules, 'NumericSliderRules') ?? {};
  // A missing value, or one that isn't a number, puts the thumb at 0.
  const number = Number(value) || 0;
  const describe = (size: number) => formatMeasurement(size, measurement);

  return (
    <View>
      <ControlHeading control={control} style={styles.heading} />
      {!!describe(number) && <Text color="blue">{describe(number)}</Text>}
      <Slider
        value={number}
        onValueChange={setDraft}
        minimumValue={minValue ?? 0}
        maximumValue={maxValue ?? Math.max(FAR_END, number)}
        step={increments || 1}
        accessibilityLabel={control.label ?? undefined}
        describeValue={(size) => describe(size) || String(size)}
        thumb={{ width: THUMB, render: () => <View style={styles.thumb} /> }}
        partStyles={{ rail: styles.rail, fill: styles.fill }}
        style={styles.slider}
      />
    </View>
  );
}

/** Sizes are stored in feet, and guests read them in the units of their region. */
function formatMeasurement(size: number, measurement?: string | null) {
  const { convertFeetToMeters, formatSize, getValuesFromRegion } = Localization();
  if (measurement === 'size') return formatSize(size, 'short');
  // Without a known measurement there is no text: the line above the track is left out, and the
  // described value falls back to the bare number.
  if (measurement !== 'area') return '';
  const isMetric = getValuesFromRegion().measure === 'meter';
  // Converted along both sides.
  const area = isMetric ? Math.round(convertFeetToMeters(convertFeetToMeters(size))) : size;
  // The area is already in the region's unit at this point. The text is split at the space to put
  // "sq" between its halves: "4,000" and "ft" become "4,000 sq ft."
  const [number, unit] = formatSize(area, 'short', false).split(/\s/);
  return `${number} sq ${unit}.`;
}

const styles = StyleSheet.create({
  heading: { marginBottom: 0 },
  slider: { marginTop: presets[1] },
  rail: { backgroundColor: colors['gray-1'] },
  fill: { backgroundColor: colors['background-accent'] },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderWidth: 2,
    borderRadius: THUMB / 2,
    borderColor: colors['border-accent'],
    backgroundColor: colors.white,
  },
});
