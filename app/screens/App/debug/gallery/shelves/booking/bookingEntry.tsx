/*
 * Shows three pieces that a guest meets on the way into a booking. The rows come from STEPS, whose
 * keys serve as both caption and React key, and the sheet is opened from a button through a ref.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { TextDivider } from '@/domain/booking-entry/TextDivider';
import { UnderAgeSheet } from '@/domain/booking-entry/UnderAgeSheet';
import { VerificationRow } from '@/domain/booking-entry/VerificationRow';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * Without as const the icon would widen to string, and the spreads below would carry that wider
 * type into the row's verification prop.
 */
const identity = { icon: 'Verification', title: 'Verify your ID' } as const;

/**
 * The entries share the identity and differ in what follows it: a step to take, a step that is
 * done, or neither of these with a larger icon. The action is an empty function.
 */
const STEPS = {
  action: { ...identity, subtitle: 'Takes about two minutes', action: () => {} },
  isVerified: { ...identity, isVerified: true },
  'neither, iconSize 32': { ...identity, iconSize: 32 },
};

export const bookingEntry: Exhibit[] = [
  {
    name: 'TextDivider',
    from: '@/domain/booking-entry/TextDivider',
    use: 'A word between two ways to go on.',
    Demo: () => <TextDivider />,
  },
  {
    name: 'UnderAgeSheet',
    from: '@/domain/booking-entry/UnderAgeSheet',
    use: 'For a guest who is too young to book or to buy a pass. useCheckoutNavigation presents it.',
    Demo: TooYoung,
  },
  {
    name: 'VerificationRow',
    from: '@/domain/booking-entry/VerificationRow',
    use: 'A step of getting verified: one to take, or one that is done.',
    Demo: () =>
      Object.entries(STEPS).map(([caption, verification]) => (
        <Specimen key={caption} caption={caption}>
          <VerificationRow verification={verification} />
        </Specimen>
      )),
  },
];

function TooYoung() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Book" onPress={() => sheet.current?.present()} />
      <UnderAgeSheet sheetRef={sheet} listing={{ id: '1' }} />
    </>
  );
}
