/*
 * Draws the Android map on a mock of react-native-maps that shows plain views and logs moves,
 * redraws and mounts. The tests play the native side by firing layout, mapReady and
 * regionChangeComplete, then read the logs and the props of the native views. A marker is named by
 * a single letter, so a log joins into a short string such as "ab".
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { maps } from './index.android';
import type { MapHandle } from './types';

const mockBuild = { hasMapsKey: true };
const mockAnimate = jest.fn();
const mockRedraw = jest.fn();
const mockCreated = jest.fn();

jest.mock('@/platform/isInBuild.android', () => ({
  isInBuild: (name: keyof typeof mockBuild) => mockBuild[name],
}));
jest.mock('react-native-maps', () => {
  const { Component } = require('react');
  const { View } = require('react-native');
  class NativeMap extends Component {
    animateToRegion = mockAnimate;
    render = () => <View testID="native-map" {...this.props} />;
  }
  class Marker extends Component {
    redraw = () => mockRedraw(this.props.accessibilityLabel);
    /**
     * Runs at each mount, so a marker that gets a new key is logged again, while one that is
     * merely updated is not.
     */
    componentDidMount = () => mockCreated(this.props.accessibilityLabel);
    render = () => <View {...this.props} testID="native-marker" />;
  }
  return { __esModule: true, default: NativeMap, Marker };
});

const REGION = { latitude: 34, longitude: -118, latitudeDelta: 1, longitudeDelta: 1 };
const ELSEWHERE = { ...REGION, latitude: 40 };
const ref = createRef<MapHandle>();

const Pin = ({ name, zIndex, text }: { name: string; zIndex: number; text: string }) => (
  <maps.Marker coordinate={REGION} label={name} zIndex={zIndex}>
    <Text>{text}</Text>
  </maps.Marker>
);

/**
 * Each letter of names becomes a marker, in that order. The raised one gets z-index 9 instead of
 * 0, and the changed one another text.
 */
const mapOf = (names: string, { raised = '', changed = '' } = {}) => (
  <maps.MapView
    ref={ref}
    initialRegion={REGION}
    tiles={{ url: '', credit: '' }}
    renderNotice={(reason) => <Text testID="notice">{reason}</Text>}
  >
    {[...names].map((name) => (
      <Pin key={name} name={name} zIndex={name === raised ? 9 : 0} text={name === changed ? '$2' : '$1'} />
    ))}
  </maps.MapView>
);

const nativeMap = () => screen.getByTestId('native-map');
const layOut = () =>
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } });
/**
 * Empties the log as it reads it, so each call returns just what was added since the last one.
 */
const taken = (calls: jest.Mock) => calls.mock.calls.splice(0).join('');

const isScreenReaderOn = jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing the mocks keeps their return values, so this undoes what the TalkBack test sets. A
  // promise that never settles leaves the screen reader counted as off.
  isScreenReaderOn.mockReturnValue(new Promise(() => {}));
  mockBuild.hasMapsKey = true;
});

test('without a key the kit is never drawn', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  mockBuild.hasMapsKey = false;
  render(mapOf('a'));
  layOut();

  expect(screen.getByTestId('notice')).toHaveTextContent('switched-off');
  expect(screen.queryByTestId('native-map')).toBeNull();
  expect(warn).toHaveBeenCalledTimes(1);
});

test('a move before the map is ready is kept, and a restored map is made anew where it stood', () => {
  render(mapOf('a'));
  ref.current?.animateToRegion(ELSEWHERE);
  layOut();
  expect(mockAnimate).not.toHaveBeenCalled();

  fireEvent(nativeMap(), 'mapReady');
  expect(mockAnimate.mock.calls).toEqual([[ELSEWHERE, 0]]);

  fireEvent(nativeMap(), 'regionChangeComplete', { ...REGION, latitude: 41 }, { isGesture: true });
  // A second mapReady stands for the restored map. The log "aa" below shows that the marker was
  // mounted again with it.
  fireEvent(nativeMap(), 'mapReady');
  expect(nativeMap().props.initialRegion.latitude).toBe(41);
  expect(taken(mockCreated)).toBe('aa');
});

test('the map can be dragged once it is fitted, and not before', () => {
  render(mapOf('a'));
  layOut();
  expect(nativeMap()).toHaveProp('scrollEnabled', false);

  fireEvent(nativeMap(), 'mapReady');
  expect(mockAnimate).toHaveBeenCalledWith(REGION, 0);
  expect(nativeMap()).toHaveProp('scrollEnabled', true);
});

test('the kit only ever sees markers leave, or join at the end', () => {
  render(mapOf('abc'));
  layOut();
  taken(mockCreated);

  // Each step starts from the list that the last one left. In the third, "cdb" has b at 9: e joins
  // behind c and d, and b, now above it, gets a new key, so both are created. In the last, c rises
  // to the end, then b falls back to 0 and goes in before c, which is made anew as well.
  for (const [next, order, created] of [
    [mapOf('dcb'), 'bcd', 'd'],
    [mapOf('dcb', { raised: 'b' }), 'cdb', 'b'],
    [mapOf('dcbe', { raised: 'b' }), 'cdeb', 'eb'],
    [mapOf('dcbe', { raised: 'c' }), 'debc', 'bc'],
  ] as const) {
    screen.rerender(next);
    const labels = screen.getAllByTestId('native-marker').map(({ props }) => props.accessibilityLabel);
    expect([labels.join(''), taken(mockCreated)]).toEqual([order, created]);
  }
});

test('a changed marker has its picture taken again, and no other', () => {
  render(mapOf('ab'));
  layOut();
  // The redraw waits for an animation frame, which the fake timers hold back until they are run.
  act(() => jest.runOnlyPendingTimers());
  expect(taken(mockRedraw)).toBe('ab');

  screen.rerender(mapOf('ab', { changed: 'b' }));
  act(() => jest.runOnlyPendingTimers());
  expect(taken(mockRedraw)).toBe('b');
});

test('TalkBack hears the name of a marker, which would be a bubble on the map for others', async () => {
  isScreenReaderOn.mockResolvedValue(true);
  render(mapOf('a'));
  layOut();
  // The answer is a promise, so the first drawing still takes the reader to be off.
  expect(screen.getByTestId('native-marker')).not.toHaveProp('title');

  // An empty async act lets that promise settle and the map draw again.
  await act(async () => {});
  expect(screen.getByTestId('native-marker')).toHaveProp('title', 'a');
});
