/*
 * Tests the player from outside, by looking it up in `players` under its `videoUri`. What the
 * player or the navigation would announce is sent by hand inside `act`, so that state and effects
 * have settled before the next check.
 */
import { NavigationContext } from '@react-navigation/native';
import { players } from '@testing/video';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ContextType, createRef } from 'react';
import { VideoPlayer, type VideoPlayerHandle } from './VideoPlayer';

/**
 * This is a function because the player only exists once a test has rendered it.
 */
const player = () => players.get('tour');

test('waits behind its poster until it is started, and pauses through its handle', () => {
  const handle = createRef<VideoPlayerHandle>();
  render(<VideoPlayer videoUri="tour" posterUri="poster" incomingRef={handle} />);
  expect(player()?.playing).toBe(false);
  expect(screen.getByTestId('video')).toHaveProp('nativeControls', true);

  fireEvent.press(screen.getByRole('button', { name: 'Play video' }));
  expect(player()?.playing).toBe(true);
  // The poster leaves at the first play and takes its button along.
  expect(screen.queryByRole('button')).toBeNull();

  act(() => handle.current?.pause());
  expect(player()?.playing).toBe(false);
});

test('falls silent when another screen covers its own', () => {
  // Keeps each listener under the name of its event, so that the test can send `blur` itself.
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: jest.fn(() => true),
    addListener(name: string, listener: () => void) {
      listeners[name] = listener;
      return () => {};
    },
  };
  render(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <VideoPlayer videoUri="tour" autoPlay />
    </NavigationContext>,
  );
  expect(player()?.playing).toBe(true);

  // The answer changes before the event goes out, so a listener that asks `isFocused` during
  // `blur` already hears false.
  navigation.isFocused.mockReturnValue(false);
  act(() => listeners.blur?.());
  expect(player()?.playing).toBe(false);
});

test('hands on a failure, and stops its loader', () => {
  const onError = jest.fn();
  render(<VideoPlayer videoUri="tour" showLoader onError={onError} />);
  expect(screen.getByLabelText('Loading video')).toBeOnTheScreen();

  act(() => player()?.emit('statusChange', { status: 'error', error: { message: 'Not found' } }));
  // The player's `message` reaches the parent as `errorString`, wrapped in an `error` object.
  expect(onError).toHaveBeenCalledWith({ error: { errorString: 'Not found' } });
  expect(screen.queryByLabelText('Loading video')).toBeNull();
});
