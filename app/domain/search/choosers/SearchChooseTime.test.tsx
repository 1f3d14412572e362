/*
 * Checks the time chooser together with its slider: which times are written, where the thumbs
 * stand, and what the owner hears from a drag, a screen reader's step or a button. setUp records
 * the calls in one array, so their order is tested along with their values.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchChooseTime, type SearchChooseTimeProps } from './SearchChooseTime';

function setUp(props?: Partial<SearchChooseTimeProps>) {
  const heard: string[] = [];
  render(
    <SearchChooseTime
      showTime
      valuesChangeStart={() => heard.push('start')}
      sliderValueChange={(times) => heard.push(`change ${times}`)}
      valuesChangeFinish={(times) => heard.push(`finish ${times}`)}
      chooseTimeButton={() => heard.push('choose')}
      swimAnyTime={() => heard.push('anytime')}
      closeIconButton={() => heard.push('close')}
      {...props}
    />,
  );
  return heard;
}

/**
 * A column without a time has no text ending in AM or PM, so it is simply absent from this list.
 */
const shownTimes = () => screen.queryAllByText(/ [AP]M$/).map((text) => text.props.children);
const thumbTimes = () =>
  screen.getAllByRole('adjustable').map((thumb) => thumb.props.accessibilityValue.text);

// A start of 0 shows no text, while its thumb stands at 5:00 AM. A lone start of 18 lies beyond
// the other thumb's resting 16, so the thumbs read 16 and then 18.
test.each([
  [{}, [], ['2:00 PM', '4:00 PM']],
  [{ startTime: 5, endTime: 23.5 }, ['5:00 AM', '11:30 PM'], ['5:00 AM', '11:30 PM']],
  [{ startTime: 0, endTime: 12 }, ['12:00 PM'], ['5:00 AM', '12:00 PM']],
  [{ startTime: 18 }, ['6:00 PM'], ['4:00 PM', '6:00 PM']],
])('%j shows %j, with thumbs at %j', (times, shown, thumbs) => {
  setUp(times);
  expect(shownTimes()).toEqual(shown);
  expect(thumbTimes()).toEqual(thumbs);
});

test.each(['responderRelease', 'responderTerminate'])(
  'a drag starts once, finishes at %s and leaves the times alone',
  (end) => {
    const heard = setUp({ startTime: 10, endTime: 12 });
    const send = (name: string, nativeEvent?: object) =>
      fireEvent(screen.getByTestId('time-range-slider'), name, { nativeEvent });
    // Ten points an hour.
    send('layout', { layout: { width: 185 + 28 } });

    // The rail begins at 5:00 AM, so 70 points along it is 12:00 PM, and the touch takes hold of
    // the end thumb. The added 14 is the free space before the rail.
    send('responderGrant', { locationX: 70 + 14, pageX: 70, pageY: 0 });
    // Six points are 0.6 hours, and 12.6 snaps to 12.5. Twenty points are two hours, which gives
    // 14.
    for (const pageX of [76, 90]) send('responderMove', { pageX, pageY: 0 });
    expect(heard).toEqual(['start', 'change 10,12.5', 'change 10,14']);

    send(end, { pageX: 90, pageY: 0 });
    expect(heard.slice(3)).toEqual(['finish 10,14']);
    // The owner passed no new times, so the written ones stay as they were.
    expect(shownTimes()).toEqual(['10:00 AM', '12:00 PM']);
  },
);

// One increment moves the resting 16 by half an hour, and an owner that saves on finish hears of
// it as it would of a drag.
test("a screen reader's step is a whole slide", () => {
  const heard = setUp();
  const end = screen.getByRole('adjustable', { name: 'Time of day, Maximum' });
  fireEvent(end, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(heard).toEqual(['start', 'change 14,16.5', 'finish 14,16.5']);
});

test.each([
  [false, 'Select a time frame', 'Search'],
  [true, 'What time of day?', 'Next'],
])('inWhenFlow %s reads "%s" and "%s"', (inWhenFlow, title, main) => {
  const heard = setUp({ inWhenFlow });
  expect(screen.getByRole('heading', { name: title })).toBeVisible();
  for (const name of [main, 'Anytime works', 'Close']) fireEvent.press(screen.getByRole('button', { name }));
  expect(heard).toEqual(['choose', 'anytime', 'close']);
});

test('draws nothing until it is shown', () => {
  setUp({ showTime: false });
  expect(screen.toJSON()).toBeNull();
});
