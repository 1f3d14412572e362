/*
 * Runs the choice widgets through shared tables, so that widgets which look different must behave
 * alike: several choices, one choice, or on and off. The widgets get fixed props and report to one
 * mock, so a press never changes what is selected. Each expected report therefore starts from the
 * values first given.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { FilterMultiselectCards } from '@/domain/search/widgets/FilterMultiselectCards';
import { FilterMultiselectPills } from '@/domain/search/widgets/FilterMultiselectPills';
import { FilterCardSelectVertical } from './FilterCardSelectVertical';
import { FilterCheckbox } from './FilterCheckbox';
import { FilterMultiselectVertical } from './FilterMultiselectVertical';
import { FilterRadioIcon } from './FilterRadioIcon';
import { FilterRadioPills } from './FilterRadioPills';
import { FilterScrollBanner } from './FilterScrollBanner';
import { FilterSelectVertical } from './FilterSelectVertical';
import { FilterToggle } from './FilterToggle';

/**
 * The `type` plays no part in which widget is shown, as the tests render the widgets directly. One
 * choice has no icon, which the widgets must accept.
 */
const filter: SearchFilter = {
  id: 7,
  filter_key: 'court_surface',
  label: 'Surface',
  type: 'MULTISELECT_PILLS',
  choices: [
    { id: 1, key: 'hard', label: 'Hardcourt', icon: 'HARD' },
    { id: 2, key: 'clay', label: 'Clay', icon: 'BOUNCY_CASTLE' },
    { id: 3, key: 'grass', label: 'Grass' },
  ],
};

const report = jest.fn();
// The mock is shared by all tests, and the exact lists of calls would otherwise include those of
// earlier ones.
beforeEach(() => report.mockClear());

/**
 * Finding by role and name also checks that each widget exposes both to accessibility tools.
 */
const press = (role: 'checkbox' | 'radio' | 'switch', name: string) =>
  userEvent.press(screen.getByRole(role, { name }));

const several = { filter, values: ['clay', 'hard'], onValuesUpdated: report };

test.each<[string, ReactElement]>([
  ['pills', <FilterMultiselectPills key="" {...several} />],
  ['cards', <FilterMultiselectCards key="" {...several} />],
  ['list', <FilterMultiselectVertical key="" {...several} />],
])('%s: any number may be chosen', async (_, widget) => {
  render(widget);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);

  await press('checkbox', 'Grass');
  await press('checkbox', 'Clay');
  // A new choice goes to the front. The second report lacks `grass` because the widget still has
  // `['clay', 'hard']`, from which the press takes `clay` away.
  expect(report.mock.calls).toEqual([[['grass', 'clay', 'hard']], [['hard']]]);
});

const one = { filter, value: 'clay', onValueUpdated: report };

test.each<[string, ReactElement]>([
  ['pills', <FilterRadioPills key="" {...one} generation="v2" />],
  ['older pills', <FilterRadioPills key="" {...one} generation="v1" />],
  ['cards', <FilterCardSelectVertical key="" {...one} />],
  ['list', <FilterSelectVertical key="" {...one} />],
  ['icons', <FilterRadioIcon key="" {...one} generation="v2" />],
  ['older icons', <FilterRadioIcon key="" {...one} generation="v1" />],
])('%s: one may be chosen, and a second press clears it', async (_, widget) => {
  render(widget);
  // This compares the whole list of checked radios, so a second checked one would fail too.
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([
    screen.getByRole('radio', { name: 'Clay' }),
  ]);

  await press('radio', 'Grass');
  await press('radio', 'Clay');
  // `value` is still `clay` after the press on Grass, so pressing Clay counts as the second press
  // and clears the choice.
  expect(report.mock.calls).toEqual([['grass'], [undefined]]);
});

// Both widgets carry the filter's label as their name, and only the role tells them apart.
test.each([true, false])('a filter that is on (%s) is flipped', async (value) => {
  const onOff = { filter, value, onValueUpdated: report };
  render(
    <>
      <FilterCheckbox {...onOff} />
      <FilterToggle {...onOff} generation="v2" />
    </>,
  );
  await press('checkbox', 'Surface');
  await press('switch', 'Surface');
  expect(report.mock.calls).toEqual([[!value], [!value]]);
});

// `pool` is not among the choices, so it gives "more", just as a missing filter does.
test.each([
  [filter, 'clay', 'Clay'],
  [filter, 'pool', 'more'],
  [undefined, undefined, 'more'],
])('the banner names the space type, or says "more"', (named, selectedSpace, name) => {
  render(<FilterScrollBanner filter={named} selectedSpace={selectedSpace} width={390} />);
  expect(screen.getByText(`Scroll down for ${name} filters`)).toBeOnTheScreen();
});
