/*
 * Covers which source of words wins, how preset, style and colour combine, and when the ref is
 * filled.
 */
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Text as NativeText } from 'react-native';
import { Text, type TextProps } from './Text';
import type { TextPreset } from './textPresets';

// Each row leaves one source fewer: a known key beats the text, an unknown one yields to it, and
// an empty text yields to the children. "constructor" is a name that every plain object inherits,
// so a careless lookup would find it.
it.each<[TextProps, string]>([
  [{ tx: 'common.step', txOptions: { step: 2, total: 5 }, text: 'Text' }, 'Step 2 of 5'],
  [{ tx: 'constructor', text: 'Text' }, 'Text'],
  [{ text: '' }, 'Children'],
])('given %j shows "%s"', (props, shown) => {
  render(<Text {...props}>Children</Text>);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

// "toString" is inherited in the same way and must fall back to the preset "p". A size of 30 gives
// a line of 39, unless the style brings its own.
it.each<[string, TextProps, object]>([
  [
    'unknown names fall back',
    { preset: 'toString' as TextPreset, weight: 'semibold' },
    { fontSize: 16, fontFamily: 'proxima-medium' },
  ],
  [
    'style wins over the preset, color over both',
    { preset: 'h1', color: 'red', style: [[{ color: 'blue', fontSize: 9 }]] },
    { color: 'red', fontSize: 9 },
  ],
  ['the line grows with larger letters', { style: { fontSize: 30 } }, { lineHeight: 39 }],
  ['a line of the caller’s own stays', { style: { fontSize: 30, lineHeight: 32 } }, { lineHeight: 32 }],
  [
    'a weight in the style becomes a face',
    { style: { fontWeight: '700' } },
    { fontFamily: 'proxima-bold', fontWeight: undefined },
  ],
])('%s', (_, props, style) => {
  render(<Text {...props} text="Pool" />);
  expect(screen.getByText('Pool')).toHaveStyle(style);
});

// The placeholder is not given the ref, so the ref can fill only after the second render.
it('hands out the text view once it has loaded', () => {
  const ref = createRef<NativeText>();
  render(<Text isLoading forwardRef={ref} text="Pool" />);
  expect(screen.queryByText('Pool')).toBeNull();

  screen.rerender(<Text forwardRef={ref} text="Pool" />);
  expect(ref.current).not.toBeNull();
});
