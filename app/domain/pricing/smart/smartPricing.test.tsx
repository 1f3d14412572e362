/*
 * Checks an offer's way from raw slot to text on the screen: parsing with its fallbacks, splitting
 * at the bold marks, and rendering of the stressed words. The first two are called as plain
 * functions, the last is read from the rendered text elements.
 */
import { render, screen } from '@testing-library/react-native';
import { parseDescriptionBoldSegments } from './parseDescriptionBoldSegments';
import { parseSmartPricingDisplay, type SmartPricingType } from './parseSmartPricingDisplay';
import { SmartPricingDescriptionText } from './SmartPricingDescriptionText';

type Slot = Parameters<typeof parseSmartPricingDisplay>[0];

test.each<[string, Slot, SmartPricingType, object | undefined]>([
  ['without a sentence', { title: '15% off', description: ' ' }, 'off_peak', undefined],
  ['without a title, where one is needed', { title: ' ', description: 'Today' }, 'same_day', undefined],
  [
    'without a title, where none is',
    { title: ' ', description: ' Long stays cost less ' },
    'long_booking',
    { title: undefined, description: 'Long stays cost less', icon: 'discount-circle' },
  ],
  [
    'whose sentence repeats its title',
    { title: '15% off', description: 'Get 15% off today', icon: 'sun-wave' },
    'same_day',
    { title: '15% off', icon: 'sun-wave', highlightText: '15% off' },
  ],
  [
    'with an icon that nobody knows',
    { title: '15% Off', description: 'Get 15% off today', icon: 'rocket' },
    'same_day',
    { icon: 'price-tag', highlightText: undefined },
  ],
])('an offer %s', (_, slot, type, expected) => {
  // Only the same_day rows demand a title, so a blank one is refused there but accepted for
  // long_booking.
  const offer = parseSmartPricingDisplay(slot, { type, requireTitle: type === 'same_day' });
  // toMatchObject checks just the listed keys, but one listed as undefined must hold undefined.
  // That is how the last row proves that "15% Off" is not found in "15% off".
  if (expected) expect(offer).toMatchObject(expected);
  else expect(offer).toBeUndefined();
});

const toMarks = (text: string) =>
  parseDescriptionBoldSegments(text).map((segment) => (segment.bold ? `<${segment.text}>` : segment.text));

// In "**All day**" the split leaves empty runs around the bold one, which must be dropped, while
// an empty text still yields one segment. The marks around a line break stay, because the dot in
// the pattern doesn't match it.
test.each([
  ['Save **15%** before **noon**', ['Save ', '<15%>', ' before ', '<noon>']],
  ['**All day**', ['<All day>']],
  ['an **open marker', ['an **open marker']],
  ['nothing **** inside', ['nothing **** inside']],
  ['two **\n** lines', ['two **\n** lines']],
  ['', ['']],
])('%j is read as %j', (text, segments) => expect(toMarks(text)).toEqual(segments));

test.each([
  ['Save 15%, yes 15%', ['15%']],
  ['Save 15% **today**', ['today']],
  ['Save today', []],
])('in %j, %j stands out', (text, stressed) => {
  render(<SmartPricingDescriptionText text={text} highlightText="15%" />);
  // The first Text is the whole sentence and is left out; the nested ones are the bold runs, as
  // plain segments are bare strings.
  const [, ...runs] = screen.UNSAFE_queryAllByType('Text' as never);
  expect(runs.map(({ props }) => props.children)).toEqual(stressed);
  expect(screen.getByText(text.replaceAll('**', ''))).toBeOnTheScreen();
});
