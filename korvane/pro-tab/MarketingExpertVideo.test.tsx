/*
 * Starts the film and ends it in each of four ways, checking that the player is then gone and that
 * the film can be played again.
 */
import { players } from '@testing/video';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MarketingExpertVideo } from './MarketingExpertVideo';

const tile = <MarketingExpertVideo thumbnail="still" video={{ uri: 'film' }} />;
/**
 * Looked up afresh on each call, since a player appears and goes within a test.
 */
const player = () => players.get('film');
const play = () => fireEvent.press(screen.getByRole('button', { name: 'Play video' }));

test.each([
  ['at its end', () => player()?.emit('playToEnd', {})],
  ['when it cannot be played', () => player()?.emit('statusChange', { status: 'error' })],
  ['when pressed again', () => fireEvent.press(screen.getByRole('button', { name: 'Stop video' }))],
  [
    'when another screen covers it',
    () => screen.rerender(<MarketingExpertVideo thumbnail="still" video={{ uri: 'film' }} active={false} />),
  ],
])('a film returns to its still %s, and holds a player only while it plays', (_case, end) => {
  render(tile);
  expect(player()).toBeUndefined();

  play();
  expect(player()?.playing).toBe(true);

  // act lets React apply the state change set off by an outside event before the next check.
  act(() => end());
  expect(player()).toBeUndefined();
  // Brings the tile back as active, which the last case had turned off.
  screen.rerender(tile);
  play();
  expect(player()?.playing).toBe(true);
});
