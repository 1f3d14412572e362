/*
 * Shows a property's choices as radio rows, or as cards in the second onboarding, and writes the
 * pressed one to the draft. `useIsAsked` may hide the whole question, depending on the control and
 * the listing type. Both layouts share the same choices, heading and setter.
 */
import { View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import type { ListingType } from '@/core/enums/listing';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getChoices } from '@/domain/listing-settings/controls/getChoices';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { useIsAsked } from '@/domain/listing-settings/controls/useIsAsked';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { ChoiceCards } from './ChoiceCards';
import { SettingChoiceRow } from './SettingChoiceRow';

/** Fields whose screens show the question themselves. */
const ASKED_ABOVE = ['privacy_id', 'v2_cancellation_policy', 'v2_privacy'];

/** One of several choices, a row each. */
export function RadioSelector({
  control,
  selector,
  options,
  rules,
  listingType,
}: ControlProps & { listingType?: ListingType }) {
  // The hooks all run before the early return below, since React needs the same hooks in the same
  // order on each render.
  const { value, setDraft } = usePropertyDraft({ control, selector }, listingType);
  const isSecondGeneration = useOnboardingV2();
  const isAsked = useIsAsked(control, listingType);
  const { displayOnlyDescription } = getRules(rules, 'RadioSelectorRules') ?? {};

  if (!isAsked) return null;

  const choices = getChoices(options);
  // False for the fields asked above, which React draws as nothing; the group still has its label
  // for screen readers.
  const heading = !ASKED_ABOVE.includes(control.fieldName) && <ControlHeading control={control} />;

  if (isSecondGeneration) {
    return (
      <View>
        {heading}
        <ChoiceCards
          label={control.label}
          choices={choices}
          chosen={value}
          onChoose={setDraft}
          recommended="Flexible"
        />
      </View>
    );
  }

  return (
    <View role="radiogroup" aria-label={control.label ?? undefined}>
      {heading}
      {choices.map(({ value: option, label, description, icon }) => {
        // With the rule on, a label "A" explained by "B" is drawn as "B" alone: the description is
        // left out below once it serves as the label. Without a description the label stays.
        const words = displayOnlyDescription && description ? description : label;
        return (
          <SettingChoiceRow
            key={option}
            role="radio"
            icon={icon}
            label={words}
            description={description === words ? undefined : description}
            isChosen={option === value}
            onPress={() => setDraft(option)}
          />
        );
      })}
    </View>
  );
}
