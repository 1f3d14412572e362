/*
 * Draws the inputs through `renderDynamicInput` but holds the swim question back, to show it last
 * and only while `petsAllowed` is true. A tick goes to `updateSettings` under that question's id;
 * saving is left to the caller.
 */
import { Fragment } from 'react';
import { PetToggle } from './PetToggle';
import type { useGuestDemographics } from './useGuestDemographics';

type Props = { rules: ReturnType<typeof useGuestDemographics> };

/** Who may come and, once pets may, whether they swim. */
export const GuestRules = ({
  rules: { inputs, renderDynamicInput, swimQuestion, petsAllowed, petsCanSwim, updateSettings },
}: Props) => (
  <>
    {inputs
      .filter((input) => input !== swimQuestion)
      .map((input) => (
        <Fragment key={input.id}>{renderDynamicInput(input)}</Fragment>
      ))}
    {swimQuestion && petsAllowed && (
      <PetToggle
        label="Are pets allowed to swim?"
        value={petsCanSwim}
        onValueChange={(canSwim) => updateSettings({ [swimQuestion.id]: canSwim })}
      />
    )}
  </>
);
