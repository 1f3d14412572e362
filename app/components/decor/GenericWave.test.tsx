/*
 * Renders the section with different switches and counts its bands, which are `aria-hidden` and so
 * are found only when hidden elements are asked for.
 */
import { render, screen } from '@testing-library/react-native';
import { GenericWave } from './GenericWave';

test.each([
  [{}, 2],
  [{ disableTop: true, disableBottom: true }, 0],
  [{ waveInversed: true, disableTop: true }, 1],
  [{ waveInversed: true, disableBottom: true }, 2],
])('with %j it has %s waves', (props, count) => {
  render(<GenericWave fillColor="blue" {...props} />);
  expect(screen.queryAllByTestId('waveBand', { includeHiddenElements: true })).toHaveLength(count);
});
