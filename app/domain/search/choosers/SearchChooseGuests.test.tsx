/*
 * Tests the guest picker by the roles and labels that assistive technology meets. setUp renders it
 * with handlers that record words, and the press tests compare that record with what the owner
 * should have been told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { viewPresets } from '@/components/button/buttonPresets';
import { SearchChooseGuests, type SearchChooseGuestsProps } from './SearchChooseGuests';

/**
 * The four counts differ, so a row wired to another row's count or handler would record the wrong
 * words. The given props are spread last and win over these defaults.
 */
function setUp(props?: Partial<SearchChooseGuestsProps>) {
  const heard: string[] = [];
  // Takes the proposed count while rendering and returns the handler, so nothing is recorded
  // before a press.
  const propose = (kind: string) => (count: number) => () => heard.push(`${count} ${kind}`);
  render(
    <SearchChooseGuests
      showGuests
      adults={1}
      childrenCount={3}
      infants={5}
      pets={0}
      adultsPress={propose('adults')}
      childrenPress={propose('children')}
      infantsPress={propose('infants')}
      petsPress={propose('pets')}
      chooseGuestsButton={() => heard.push('search')}
      closeIconButton={() => heard.push('close')}
      {...props}
    />,
  );
  // This is the live array, so presses made after setUp still appear in it.
  return heard;
}

const button = (name: string) => screen.getByRole('button', { name });

test.each([
  ['Decrease Adults', '0 adults'],
  ['Increase Children', '4 children'],
  ['Decrease Infants', '4 infants'],
  ['Decrease Pets', '-1 pets'],
  ['Search', 'search'],
  ['Close', 'close'],
])('%s tells the owner "%s"', (name, expected) => {
  const heard = setUp();
  fireEvent.press(button(name));
  expect(heard).toEqual([expected]);
});

// Tries both sides of the floor: adults turn pale at 1, children at 0.
test.each([
  ['Adults', { adults: 1 }, 'inverseFab'],
  ['Adults', { adults: 2 }, 'skyFab'],
  ['Children', { childrenCount: 0 }, 'inverseFab'],
  ['Children', { childrenCount: 1 }, 'skyFab'],
] as const)('the minus of %s at %j is %s', (kind, counts, preset) => {
  setUp(counts);
  expect(button(`Decrease ${kind}`)).toHaveStyle({ backgroundColor: viewPresets[preset].backgroundColor });
});

// Only pets is 0 among the default counts, so getByText finds a single match; it would throw on
// two.
test.each([
  [false, 'Add guests'],
  [true, "Who's coming?"],
])('inWhenFlow %s is titled "%s", and a count of none shows', (inWhenFlow, name) => {
  setUp({ inWhenFlow });
  expect(screen.getByRole('heading', { name })).toBeVisible();
  expect(screen.getByText('0')).toBeVisible();
});

test('draws nothing until it is shown', () => {
  setUp({ showGuests: false });
  expect(screen.toJSON()).toBeNull();
});
