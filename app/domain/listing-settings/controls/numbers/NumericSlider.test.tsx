/*
 * Renders a slider setting for each pairing of region and measurement, and checks the text shown
 * for a value stored in feet.
 */
import { renderSettings } from '@testing/renderSettings';
import { screen } from '@testing-library/react-native';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';

// The region is global, so it is put back after each case; otherwise an Australian one would leak
// into later tests.
afterEach(() => Localization().setGlobalRegion(Region.US));

// Of what is stored in feet: what guests of that region read, too.
test.each([
  ['US', 'size', '3 ft'],
  ['AU', 'size', '0.91 m'],
  ['US', 'area', '4,000 sq ft.'],
  ['AU', 'area', '372 sq m.'],
] as const)('in %s, the host chooses a %s of %s', async (region, measurement, text) => {
  // Must come before rendering, which is when the text is formatted.
  Localization().setGlobalRegion(region);
  await renderSettings([
    {
      id: '7',
      displayType: 'NumericSlider',
      label: 'How large?',
      value: measurement === 'size' ? '3' : '4000',
      displayTypeRules: {
        __typename: 'NumericSliderRules',
        minValue: 0,
        maxValue: 20_000,
        measurement,
        increments: 0.5,
      },
    },
  ]);
  // 4000 square feet are about 371.6 square metres, hence 372.
  expect(screen.getByText(text)).toBeOnTheScreen();
});
