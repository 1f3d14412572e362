/*
 * Draws settings in a form and reads the drafts in hostSettingsStore, from which a save takes its
 * values. One test presses controls by role and name, then checks the type of each draft. The
 * other seeds a form for each listing type of the sandbox and counts the notes beside the answers.
 */
import { renderSettings } from '@testing/renderSettings';
import { fireEvent, screen } from '@testing-library/react-native';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import type { ListingType } from '../../../../sandbox/data/Listing';
import { listingTypes } from '../../../../sandbox/data/tables/listingTypes';
import { settingsOf } from '../../../../sandbox/listing-settings/catalogue';
import { describeSetting } from '../../../../sandbox/listing-settings/describeSettings';
import { createMarketplace } from '../../../../sandbox/marketplace';

/**
 * Begins at 'half', so that pressing 'full' is a change. The kind is in each label because
 * getByRole throws when several radios share a name.
 */
const choiceOf = <Type extends string>(displayType: Type) => ({
  id: displayType,
  displayType,
  value: 'half',
  options: ['half', 'full'].map((value) => ({
    __typename: `${displayType}Options` as const,
    value,
    label: `${displayType}: ${value}`,
    icon: null,
    image: null,
    description: null,
  })),
});
const card = {
  __typename: 'CardSelectorOptions' as const,
  value: 'dry',
  title: 'Sauna',
  requiredDescription: 'Dry heat',
  requiredIcon: 'fire',
  iconWrapperColor: null,
};

test('every control keeps its answer as the server stores it', async () => {
  await renderSettings([
    choiceOf('GridSelector'),
    choiceOf('RestroomSelector'),
    choiceOf('MultiRadioSelector'),
    { ...choiceOf('GridSelector'), id: 'MultiToggle', displayType: 'MultiToggle' },
    { id: 'CardSelector', displayType: 'CardSelector', options: [card] },
    { id: 'ToggleSelector', displayType: 'ToggleSelector', value: 'false' },
    { id: 'NumericSlider', displayType: 'NumericSlider', label: 'Length', value: '20' },
    { id: 'QuantitySelector', displayType: 'QuantitySelector', value: '2' },
    // Emptied by the host, it does not return to its default.
    { id: 'TextAreaInput', displayType: 'TextAreaInput', value: '', defaultValue: 'Please ring.' },
  ]);
  // The MultiToggle borrows the grid's labels, so its radio is found by the bare value 'full'. A
  // string has to match the whole name.
  for (const name of ['GridSelector: full', 'RestroomSelector: full', 'full', /^Sauna/, 'Yes'])
    fireEvent.press(screen.getByRole('radio', { name }));
  // 'half' is ticked already: this press removes it and leaves an empty list, not a missing draft.
  fireEvent.press(screen.getByRole('checkbox', { name: 'MultiRadioSelector: half' }));
  fireEvent.press(screen.getByRole('button', { name: 'More' }));
  fireEvent(screen.getByRole('adjustable', { name: 'Length' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

  // Stored texts become typed drafts once changed: '20' turns into the number 21, 'false' into the
  // boolean true.
  expect(hostSettingsStore.getState().draftSettings).toEqual({
    GridSelector: 'full',
    RestroomSelector: 'full',
    MultiRadioSelector: [],
    MultiToggle: 'full',
    CardSelector: 'dry',
    ToggleSelector: true,
    NumericSlider: 21,
    QuantitySelector: 3,
    TextAreaInput: '',
  });
});

test.each(Object.keys(listingTypes) as ListingType[])(
  'whoever edits a space of the kind %s sees which answers would be saved without being theirs',
  async (type) => {
    const { world } = createMarketplace();
    const settings = settingsOf(type).flatMap((setting) => {
      const property = describeSetting(world, type, setting) as unknown as ListingTypeProperty;
      const stored = { nothing: null, 'the same': property.defaultValue ?? null, emptied: '' };
      // Drafts are kept by id, so the three copies of a setting need different ones.
      return Object.entries(stored).map(([name, value]) => ({
        ...property,
        id: `${setting.id} ${name}`,
        value,
      }));
    });
    await renderSettings(settings, { listingType: type });

    const saved = Object.keys(hostSettingsStore.getState().draftSettings);
    // A setting with a default has a draft in all three cases, but only for null does the draft
    // come from that default.
    const ungiven = saved.filter((id) => id.endsWith('nothing'));
    // Without this, the count below could pass with hardly a note drawn.
    expect(ungiven.length).toBeGreaterThan(10);
    // One of them has no control.
    expect(screen.getAllByText('Suggested, not saved yet')).toHaveLength(ungiven.length - 1);
  },
);
