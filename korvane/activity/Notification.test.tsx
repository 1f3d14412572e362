/*
 * Renders entries of the feed and checks when a body is cut to two lines, what "See" does, and
 * which text is shown. No real layout happens here, so a body collapses either by its length or by
 * a layout event that the test fires itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Notification } from './Notification';

/**
 * 97 characters, above the 90 from which a body collapses without having been measured.
 */
const LONG =
  'The water was warm, the towels were folded like swans, and the kids did not want to leave at all.';
/**
 * Only 46 characters, so nothing but its three measured lines can collapse it.
 */
const SHORT = 'Fresh photos,\na lower price\nand more mornings.';
const linesOf = (text: string) => text.split('\n').map((line) => ({ text: line }));

/**
 * A query gives null where a getter would throw, so it can also show that the link is absent.
 */
const seeMore = () => screen.queryByRole('link', { name: 'See more' });
test('a long body begins as two lines, and "See" shows it whole', () => {
  render(<Notification title="Review" quote={LONG} shouldDescriptionExpand />);
  // The hidden copy used for measuring does hold the whole text, but queries pass over hidden
  // elements.
  expect(screen.queryByText(`“${LONG}”`)).toBeNull();

  fireEvent.press(screen.getByRole('link', { name: 'See more' }));
  expect(screen.getByText(`“${LONG}”`)).toBeOnTheScreen();
  expect(seeMore()).toBeNull();
});

test('a short body collapses once it turns out to take three lines, and the next text is measured anew', () => {
  const onSeeCta = jest.fn();
  const props = { title: 'Tips', shouldDescriptionExpand: true, onSeeCta };
  render(<Notification {...props} description={SHORT} />);
  expect(seeMore()).toBeNull();

  // Before the collapse both the hidden copy and the visible text match; the hidden one comes
  // first and listens for the layout.
  const [measured] = screen.getAllByText(SHORT, { includeHiddenElements: true });
  fireEvent(measured as ReactTestInstance, 'textLayout', { nativeEvent: { lines: linesOf(SHORT) } });
  fireEvent.press(screen.getByRole('link', { name: 'See more' }));
  // With a callback the body stays collapsed, so the link is still there for a second press.
  fireEvent.press(screen.getByRole('link', { name: 'See more' }));
  expect(onSeeCta).toHaveBeenCalledTimes(2);

  screen.rerender(<Notification {...props} description="All is well." />);
  expect(seeMore()).toBeNull();
});

// An empty quote still displaces the description, and a long body stays whole unless it may
// expand.
test.each([
  [{ quote: '', description: 'Hidden' }, 'Title'],
  [{ description: 'Shown' }, 'TitleShown'],
  [{ description: LONG }, `Title${LONG}`],
])('with %j an entry reads "%s"', (props, text) => {
  render(<Notification title="Title" {...props} />);
  expect(screen.root).toHaveTextContent(text);
});
