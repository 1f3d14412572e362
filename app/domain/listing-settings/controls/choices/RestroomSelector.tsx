/*
 * Lets the host pick a restroom choice and keeps it in the property's draft. The second onboarding
 * gets the shared `ChoiceCards` with one choice marked as most common; otherwise each choice is a
 * `RestroomRow` with an optional picture. Both read the same `value` and call the same `setDraft`,
 * so they differ only in looks.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { type Choice, getChoices } from '@/domain/listing-settings/controls/getChoices';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { ChoiceCards } from './ChoiceCards';

/** Which restroom the guests may use. */
export function RestroomSelector({ control, selector, options }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const isSecondGeneration = useOnboardingV2();
  const choices = getChoices(options);

  // `recommended` is matched against the choices by its text, so it has to change along with the
  // wording of the options.
  if (isSecondGeneration) {
    return (
      <ChoiceCards
        label={control.label}
        choices={choices}
        chosen={value}
        onChoose={setDraft}
        recommended="Residence restroom"
        recommendedText="Most common"
      />
    );
  }

  // The heading is given the label alone, so the control's other texts aren't passed on. The radio
  // group repeats the label for screen readers.
  return (
    <View>
      <ControlHeading control={{ label: control.label }} style={styles.heading} />
      <View role="radiogroup" aria-label={control.label ?? undefined}>
        {choices.map((choice) => (
          <RestroomRow
            key={choice.value}
            {...choice}
            isChosen={choice.value === value}
            onPress={() => setDraft(choice.value)}
          />
        ))}
      </View>
    </View>
  );
}

type RowProps = Choice & { isChosen: boolean; onPress(): void };

/**
 * The `!!` turns an empty description or image into false. A bare empty string would otherwise be
 * left as a child of a `View`, where React Native takes text only inside a text component.
 */
const RestroomRow = ({ label, description, image, isChosen, onPress }: RowProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosenRow]}
  >
    <View style={styles.words}>
      <Text weight="bold">{label}</Text>
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
    </View>
    {!!image && (
      <View style={[styles.picture, isChosen && styles.chosenPicture]}>
        <LagunexSvg icon={image} width={moderateScale(72)} height={moderateScale(72)} />
      </View>
    )}
  </Touchable>
);

/**
 * The chosen shade appends two hex digits of opacity to the accent color: 10 is 16 of 255, about
 * 6%. That works only while the token is a six-digit hex color. The picture has its border in both
 * states, so choosing a row doesn't shift it.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    // The shade runs to the edges of the screen.
    marginHorizontal: -horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  chosenRow: { backgroundColor: `${colors['accent-500']}10` },
  words: { flex: 1, gap: 2 },
  picture: {
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: moderateScale(12),
  },
  chosenPicture: { borderColor: colors['border-accent'] },
});
