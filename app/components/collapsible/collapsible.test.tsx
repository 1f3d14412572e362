/*
 * Checks the folding components by their rendered styles and by what a screen reader could reach.
 * No real layout happens here, so the tests report heights themselves and then look at the height
 * of the clipping container. Opening is done by rendering again with a new prop, as an owner
 * would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';
import { Collapse } from './Collapse';
import { Collapsible } from './Collapsible';
import { CollapsibleHeader } from './CollapsibleHeader';
import { CollapsiblePanel, type CollapsiblePanelHandle } from './CollapsiblePanel';

/**
 * Closed content is hidden from accessibility, and a plain query would not find it.
 */
const content = () => screen.getByText('Two adults', { includeHiddenElements: true });
/**
 * The event is fired on the text and climbs to the nearest layout handler above it, the one in
 * FoldedContent.
 */
const layOut = (height: number) => fireEvent(content(), 'layout', { nativeEvent: { layout: { height } } });
/**
 * The style matcher needs a host element, hence the step from the View component to its first
 * child.
 */
const clip = () => screen.UNSAFE_getByType(Animated.View).findByType(View).children[0];

afterEach(() => jest.restoreAllMocks());

test('Collapse shows its natural size until measured, then follows isVisible and its content', () => {
  const collapse = (isVisible: boolean) => (
    <Collapse isVisible={isVisible}>
      <Text>Two adults</Text>
    </Collapse>
  );
  render(collapse(false));
  // Closed but not yet measured, so the folded height must not apply.
  expect(screen.root).not.toHaveStyle({ height: 1 });

  layOut(80);
  expect(screen.root).toHaveStyle({ height: 1, opacity: 0 });
  expect(screen.queryByText('Two adults')).toBeNull();

  screen.rerender(collapse(true));
  expect(screen.getByText('Two adults')).toBeVisible();
  expect(screen.root).toHaveStyle({ height: 80 });

  layOut(120);
  expect(screen.root).toHaveStyle({ height: 120 });
});

describe('Collapsible', () => {
  const panel = createRef<CollapsiblePanelHandle>();
  const section = (open: boolean) => (
    <Collapsible open={open}>
      <CollapsibleHeader onPress={jest.fn()}>
        <Text>Who?</Text>
      </CollapsibleHeader>
      <CollapsiblePanel ref={panel}>
        <Text>Two adults</Text>
      </CollapsiblePanel>
    </Collapsible>
  );

  test('stays closed and out of reach until its owner opens it, then follows its content', () => {
    render(section(false));
    layOut(80);
    // The press only calls an empty mock, so the panel has to remain at height 0 afterwards.
    fireEvent.press(screen.getByRole('button', { name: 'Who?', expanded: false }));
    expect(clip()).toHaveStyle({ height: 0 });
    expect(screen.queryByText('Two adults')).toBeNull();

    screen.rerender(section(true));
    expect(screen.getByRole('button')).toBeExpanded();
    expect(screen.getByText('Two adults')).toBeVisible();
    expect(clip()).toHaveStyle({ height: 80 });

    layOut(140);
    expect(clip()).toHaveStyle({ height: 140 });
  });

  // No layout is reported in this test: the panel must leave its height open rather than start
  // from 0.
  test('open from the start, it has its height before it is measured', () => {
    render(section(true));
    expect(clip()).not.toHaveStyle({ height: 0 });
  });

  // The layout gives 80 first. An answer of 200 replaces it, while an undefined one must leave the
  // 80 alone.
  test.each([
    [200, 200],
    [undefined, 80],
  ])('resize, answered with %s, leaves it %d high', (answer, height) => {
    render(section(true));
    layOut(80);
    jest
      .mocked((View.prototype as View).measure)
      .mockImplementationOnce((report) => report(0, 0, 300, answer as number, 0, 0));

    act(() => panel.current?.resize());

    expect(clip()).toHaveStyle({ height });
  });
});

// Calls are recorded in one list, which also proves their order: the haptic comes before the
// press. A disabled header triggers neither.
test.each([
  [{}, ['press']],
  [{ haptic: true }, [['impactLight', TIC_OPTIONS], 'press']],
  [{ haptic: true, disabled: true }, []],
])('a header with %j', (props, expected) => {
  const happened: unknown[] = [];
  jest.spyOn(haptics, 'trigger').mockImplementation((...call) => happened.push(call));
  render(<CollapsibleHeader {...props} onPress={() => happened.push('press')} />);

  fireEvent.press(screen.getByRole('button'));

  expect(happened).toEqual(expected);
});
