/*
 * Checks when `RadioSelector` asks for the water system, which depends on the listing type and on
 * the pool type, saved or drafted. Both fields are rendered together, so that a press on one shows
 * its effect on the other.
 */
import { renderSettings } from '@testing/renderSettings';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';

const toOptions = (...values: string[]) =>
  values.map((value) => ({
    __typename: 'RadioSelectorOptions' as const,
    value,
    label: null,
    description: null,
    icon: null,
  }));

const renderPool = (listingType: ListingType, poolType: string | null) =>
  renderSettings(
    [
      {
        id: '1',
        fieldName: 'pool_type',
        displayType: 'RadioSelector',
        value: poolType,
        options: toOptions('Sauna', 'Hot tub'),
      },
      {
        id: '2',
        fieldName: 'water_system',
        displayType: 'RadioSelector',
        options: toOptions('Chlorine', 'Saltwater'),
      },
    ],
    { listingType },
  );
/**
 * Queries instead of getting, because a question that isn't asked must give null and not throw.
 */
const waterSystem = (name: string) => screen.queryByRole('radio', { name });
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

test('in the cold season only a space with water is asked for its water system', async () => {
  const { draft } = await renderPool('nivlo', 'Sauna');
  expect(waterSystem('Saltwater')).toBeNull();

  choose('Hot tub');
  // Nothing was saved for this field: its first option is put forward as a suggestion until the
  // host presses one.
  expect(waterSystem('Chlorine')).toBeChecked();
  screen.getByText('Suggested, not saved yet');
  choose('Saltwater');
  expect(screen.queryByText('Suggested, not saved yet')).toBeNull();
  expect(draft('2')).toBe('Saltwater');

  choose('Sauna');
  expect(waterSystem('Saltwater')).toBeNull();
  // Hiding the question also drops its draft, so "Saltwater" isn't kept for a sauna.
  expect(draft('2')).toBeUndefined();
});

test.each<[ListingType, string | null]>([
  ['pool', 'Sauna'],
  ['nivlo', null],
  ['nivlo', 'Sauna, Hot tub'],
])('a %s of the kind %p is asked for it', async (listingType, poolType) => {
  await renderPool(listingType, poolType);
  expect(waterSystem('Chlorine')).not.toBeNull();
});
