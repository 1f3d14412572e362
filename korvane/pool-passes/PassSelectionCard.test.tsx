/*
 * Renders PassSelectionCard and checks what a user would meet: the offer's text, the button, the
 * copy of both banners and the button's background. The tables pair props with the expected
 * result, and thereby pin down how overrides and defaults combine.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from '../tokens/colors';
import { PassSelectionCard, type PassSelectionCardProps } from './PassSelectionCard';
import { PassSelectionCardType } from './PassSelectionCardType';

const { FAMILY_AND_FRIENDS, VIP_ACCESS, WEEKDAY } = PassSelectionCardType;

// The exact text also proves that no banner and no button copy slipped in, as neither was asked
// for.
test('shows the offer, and has a button only when someone listens', () => {
  const offer = {
    type: WEEKDAY,
    passName: 'Weekday',
    monthlyCost: '$90/mo',
    perks: ['8 hours'],
    ctaCopy: 'Unlock',
  };
  render(<PassSelectionCard {...offer} />);
  expect(screen.root).toHaveTextContent('Weekday$90/mo8 hours');
  expect(screen.queryByRole('button')).toBeNull();

  const onCta = jest.fn();
  screen.rerender(<PassSelectionCard {...offer} onCta={onCta} />);
  // The press carries an event on purpose: the `[[]]` below demands one call without arguments, so
  // handing `onCta` straight to the button would fail.
  fireEvent.press(screen.getByRole('button', { name: 'Unlock' }), { nativeEvent: {} });
  expect(onCta.mock.calls).toEqual([[]]);
});

// A `null` override has to fall back to the kind's own copy, while a string replaces it. The row
// with 7.5 hours covers hours that bring no amount into the sentence.
test.each<[PassSelectionCardProps, string]>([
  [{ type: FAMILY_AND_FRIENDS, showInnerBanner: true, passHours: 10 }, 'Perfect for a swim every week'],
  [{ type: FAMILY_AND_FRIENDS, showInnerBanner: true, passHours: 7.5 }, 'Perfect for'],
  [
    { type: VIP_ACCESS, showInnerBanner: true, innerBannerCopyOverride: null },
    'Your pool. On your schedule.',
  ],
  [{ type: VIP_ACCESS, showInnerBanner: true, innerBannerCopyOverride: 'Two left' }, 'Two left'],
  [{ type: VIP_ACCESS, showBanner: true }, 'Your Highest value pass'],
  [{ type: WEEKDAY, showBanner: true, bannerCopyOverride: 'New' }, 'New'],
])('the banner of %j reads "%s"', (props, text) => {
  render(<PassSelectionCard {...props} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// Both rows switch the launched button to `accent`. The first still has the launched background;
// in the second the explicit `undefined` removes it and the variant's own colour comes through.
test.each<[string, PassSelectionCardProps['ctaButtonProps'], string]>([
  ['left out keeps', { variant: 'accent' }, colors['whiteAlpha-8']],
  ['given without a value clears', { variant: 'accent', backgroundColor: undefined }, colors['accent-500']],
])('a button input %s its default', (_, ctaButtonProps, backgroundColor) => {
  render(<PassSelectionCard type={VIP_ACCESS} launched onCta={jest.fn()} ctaButtonProps={ctaButtonProps} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
});
