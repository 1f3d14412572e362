/*
 * Checks the distance filter's map through what it draws and reports: the circle's radius, the
 * moves of the map and the keys passed to onValueUpdated.
 */
import { mapMoves } from '@testing/maps';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { FilterMap } from './FilterMap';

const distance: SearchFilter = { id: 3, filter_key: 'distance', type: 'MAP', label: 'Distance', choices: [] };
const inKilometers: SearchFilter = {
  ...distance,
  unit: 'km',
  default_value: '20',
  choices: [
    { id: 1, key: '10', label: '< 10 km' },
    { id: 2, key: '80', label: '< 80 km' },
  ],
};
const AUSTIN = { latitude: 30.27, longitude: -97.74 };

const radius = () => Math.round(screen.getByTestId('map-circle').props.radiusMeters);

// No value, an empty text and null all lead to the filter's default, and a default of -1 leads to
// 5 miles. The ratio is compared, not the meters, since 1609 is itself rounded.
test.each([
  [distance, undefined, 5 * 1609],
  [distance, '10', 10 * 1609],
  [{ ...distance, default_value: '30' }, '', 30 * 1609],
  [{ ...distance, default_value: '-1' }, null, 5 * 1609],
  [inKilometers, 80, 80_000],
  [inKilometers, undefined, 20_000],
])('%# the circle has the chosen radius, else the default one', (filter, value, meters) => {
  render(<FilterMap filter={filter} value={value} location={AUSTIN} onValueUpdated={jest.fn()} />);
  expect(radius() / meters).toBeCloseTo(1, 3);
});

// The widget keeps no choice of its own, so the test redraws it with '10' between the presses, as
// a parent would. The first drawing must not move the map, and the redraw must move it exactly
// once.
test('a pill is chosen, and cleared by a second press; the map follows', () => {
  const onValueUpdated = jest.fn();
  const draw = (value?: string) => (
    <FilterMap filter={distance} value={value} location={AUSTIN} onValueUpdated={onValueUpdated} />
  );
  render(draw('1'));
  expect(mapMoves).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('radio', { name: '< 10 miles' }));
  screen.rerender(draw('10'));
  const span = 20 / 54.6;
  expect(mapMoves.mock.calls).toEqual([[{ ...AUSTIN, latitudeDelta: span, longitudeDelta: span }, 300]]);

  fireEvent.press(screen.getByRole('radio', { name: '< 10 miles', checked: true }));
  expect(onValueUpdated.mock.calls).toEqual([['10'], [undefined]]);
});
