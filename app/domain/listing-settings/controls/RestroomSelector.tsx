/*
 * Offers the restroom options as a single choice in one of two looks, picked by useOnboardingV2:
 * cards from korvane, or rows with an optional picture. Both looks get the same selected flag and
 * press handler, built once per option, so they can't differ in what they store. A press goes to
 * setDraft, and the value that usePropertyDraft returns decides which option shows as selected.
 * The component has no state of its own.
 */
import { RadioSelector as ChoiceCard, colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlLabel } from '@/components/form/ControlLabel';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import type { ControlProps } from './ControlProps';
import { getOptions } from './getOptions';
import { usePropertyDraft } from './usePropertyDraft';

/** Which restroom the guests may use. */
export function RestroomSelector({ control, selector, options }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // The visible heading is left out in the second generation, but the radiogroup keeps its
  // aria-label in both, so a screen reader still gets the question.
  const isSecondGeneration = useOnboardingV2();

  return (
    <View>
      {!isSecondGeneration && (
        <View style={styles.heading}>
          <ControlLabel>{control.label}</ControlLabel>
        </View>
      )}
      <View
        role="radiogroup"
        aria-label={control.label ?? undefined}
        style={isSecondGeneration && styles.cards}
      >
        {getOptions(options, 'RestroomSelectorOptions').map((option) => {
          // The option's value is stored and compared, never its label, so a label can be reworded
          // without losing the host's answer.
          const choice = { selected: option.value === value, onPress: () => setDraft(option.value) };
          // An empty label falls back to the value as a missing one does, because || is used and
          // not ??. The badge also goes by the value, so it stays put when labels change.
          return isSecondGeneration ? (
            <ChoiceCard
              key={option.value}
              {...choice}
              label={option.label || option.value}
              description={option.description}
              recommended={option.value === 'Residence restroom'}
              recommendedText="Most common"
              style={styles.card}
            />
          ) : (
            <RestroomRow key={option.value} {...choice} option={option} />
          );
        })}
      </View>
    </View>
  );
}

type RestroomRowProps = {
  option: PropertyOptions<'RestroomSelectorOptions'>;
  selected: boolean;
  onPress(): void;
};

/**
 * Description and picture are turned into booleans with !! first: an empty string rendered
 * straight into a View would be an error in React Native.
 */
const RestroomRow = ({ option, selected, onPress }: RestroomRowProps) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.row, selected && styles.selectedRow]}
  >
    <View style={styles.words}>
      <Text weight="bold">{option.label || option.value}</Text>
      {!!option.description && (
        <Text preset="subheadline" color="secondary">
          {option.description}
        </Text>
      )}
    </View>
    {!!option.image && (
      <View style={[styles.picture, selected && styles.selectedPicture]}>
        <LagunexSvg icon={option.image} width={moderateScale(72)} height={moderateScale(72)} />
      </View>
    )}
  </Touchable>
);

/**
 * The picture has a border of 2 in both states, white until the row is selected, so selecting
 * changes a colour and moves nothing. The 10 after the blue is a hex alpha, 16 of 255 or about 6%,
 * which needs colors.blue to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  // In line with the words of the rows, whose shade runs to the edges.
  heading: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  cards: { gap: presets[2] },
  card: { padding: presets[3] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  selectedRow: { backgroundColor: `${colors.blue}10` },
  words: { flex: 1, gap: 2 },
  picture: {
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: moderateScale(12),
  },
  selectedPicture: { borderColor: colors.blue },
});
