/*
 * Drives a rendered pager with hand-made layout and scroll events under a fake clock, and checks
 * the page reports, the scroll commands and the offset of the dots. A test first renders a card
 * and gives it a width, then sends scroll positions counted in pages, and moves the clock on so
 * that rest detection and retries can fire. The `onChange` mock is shared by the tests, so it has
 * to be cleared between them.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Animated, FlatList, StyleSheet, Text } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Indicator } from './Indicator';
import { Swipeable, type SwipeableProps } from './Swipeable';

type Photo = { url: string };

const WIDTH = 300;
const onChange = jest.fn();

/**
 * Each call builds a new array, but `Swipeable` goes by the first `url`: 'oasis' twice is the same
 * listing, while 'lagoon' makes it start over.
 */
const photosOf = (listing: string) => ({
  data: [0, 1, 2].map((view) => ({ url: `${listing}/${view}` })),
  renderItem: ({ item }: { item: Photo }) => <Text>{item.url}</Text>,
});

function Card({ isFocused = true, ...props }: SwipeableProps<Photo> & { isFocused?: boolean }) {
  // The cast is enough because `isFocused` is all that the pager asks of the navigation.
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
  return (
    <NavigationContext value={navigation}>
      <Swipeable flatListProps={photosOf('oasis')} onChange={onChange} {...props} />
    </NavigationContext>
  );
}

function show(props?: Parameters<typeof Card>[0], width = WIDTH) {
  render(<Card {...props} />);
  // Until this event the pager's width is 0, and it reports no page at all.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * `pages` may be a fraction: 1.6 puts the offset at 480, which lies on page 1 by its left edge and
 * on page 2 by rounding.
 */
function send(name: string, pages: number) {
  fireEvent(screen.getByLabelText('Carousel'), name, {
    nativeEvent: {
      contentOffset: { x: pages * WIDTH, y: 0 },
      contentSize: { width: 3 * WIDTH, height: 200 },
      layoutMeasurement: { width: WIDTH, height: 200 },
    },
  });
}

/**
 * Arrives from a fifth of a page further on, so that even a fling to the page already shown
 * contains movement. The second at the end outlasts the quiet time, and would reveal a report made
 * twice.
 */
function fling(pages: number) {
  send('scroll', pages + 0.2);
  send('scroll', pages);
  send('momentumScrollEnd', pages);
  wait(1000);
}

beforeEach(() => {
  // These two stay real, so that work queued on them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  onChange.mockClear();
});
afterEach(() => jest.restoreAllMocks());

// The columns are name, props, the stops in pages, and the pages reported. With `newScrollFn`, the
// stops 0, 1, 1, 0 begin on page 0, so the first and third repeat the shown page and only 1 and 0
// are reported.
test.each([
  ['the page at the left edge', {}, [1.6], [1]],
  ['the nearest page', { roundInstead: true }, [1.6], [2]],
  ['a page that rests a pixel short', {}, [1.999], [2]],
  ['every swipe', {}, [1, 1], [1, 1]],
  ['each new page with newScrollFn', { newScrollFn: true }, [0, 1, 1, 0], [1, 0]],
  ['nothing behind another screen', { isFocused: false }, [1], []],
  ['pages made of children', { children: ['a', 'b'].map((key) => <Text key={key} />) }, [1], [1]],
])('reports %s', (_, props, stops, pages) => {
  show(props);
  stops.forEach(fling);
  expect(onChange.mock.calls.flat()).toEqual(pages);
});

test('reports nothing before it has a width', () => {
  show({}, 0);
  fling(1);
  expect(onChange).not.toHaveBeenCalled();
});

test('reports after a quiet moment, but not under a finger, nor again when the momentum ends', () => {
  show();
  send('scrollBeginDrag', 0);
  send('scroll', 1);
  // The finger is still down, so even a whole second of stillness must not count as rest.
  wait(1000);
  send('scrollEndDrag', 1);
  // Together with the 1 ms below, this pins the quiet time to exactly 150 ms after the finger
  // lifts.
  wait(149);
  expect(onChange).not.toHaveBeenCalled();

  wait(1);
  expect(onChange).toHaveBeenCalledWith(1);
  send('momentumScrollEnd', 1);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('stays on its page when it gets another width, also where the list grows only afterwards', () => {
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  show();
  fling(2);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 500 } } });
  // Drops the jump that the new width itself caused, so that only those made on a content size
  // change are counted. Page 2 now starts at 2 * 500 = 1000, and the second size change must not
  // jump again.
  scrollToOffset.mockClear();
  for (const width of [1500, 2000])
    fireEvent(screen.getByLabelText('Carousel'), 'contentSizeChange', width, 200);
  expect(scrollToOffset.mock.calls).toEqual([[{ offset: 1000, animated: false }]]);
});

test('starts over, silently, when its cell is given another listing', () => {
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  show();
  send('scroll', 2);
  // A new array with the same first `url`, as an ordinary render of the owner would give.
  screen.rerender(<Card flatListProps={photosOf('oasis')} />);
  expect(scrollToOffset).not.toHaveBeenCalled();

  screen.rerender(<Card flatListProps={photosOf('lagoon')} />);
  // Stands for the scroll event that the jump to 0 sets off, which must not pass for a swipe.
  send('scroll', 0);
  wait(1000);
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: false });
  expect(onChange).not.toHaveBeenCalled();
});

test('keeps trying to reach the selected page, until one is selected that does not exist', () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  show({ enableScrollOnSelect: true, selectedIndex: 2, viewOffset: 5 });
  // Time for two retries, 100 ms apart, since each failed attempt schedules the next. Index 3 then
  // lies outside the three pages: the pending retry is cleared, and no new scroll begins.
  wait(200);
  screen.rerender(<Card enableScrollOnSelect selectedIndex={3} />);
  wait(1000);

  const retry = { index: 2, animated: false, viewOffset: horizontalSpacing.midLarge };
  expect(scrollToIndex.mock.calls.flat()).toEqual([
    { index: 2, animated: true, viewOffset: 5 },
    retry,
    retry,
  ]);
});

// Ten dots stay put up to page 3 and have shifted left on page 4, while seven have not shifted
// even on the last page. The other rows cover a width not yet known, a single page and an empty
// list.
test.each([
  [10, WIDTH, 3, false],
  [10, WIDTH, 4, true],
  [7, WIDTH, 6, false],
  [10, 0, 0, false],
  [1, WIDTH, 0, false],
  [0, 0, 0, false],
])('%i dots for pages %i wide, on page %i, have moved along: %s', (count, width, page, hasMoved) => {
  render(<Indicator itemCount={count} itemWidth={width} scrollX={new Animated.Value(page * width)} />);
  const { transform } = StyleSheet.flatten(screen.getByTestId('page-dots', { hidden: true }).props.style);
  expect(transform[0].translateX < 0).toBe(hasMoved);
});
