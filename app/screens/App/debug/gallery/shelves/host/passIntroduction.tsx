/*
 * Shows the sheet that introduces passes, with a button for each of the two kinds of host it can
 * address. Both buttons go through one function, which picks the variant and then presents the
 * single sheet through its ref.
 */
import { useRef, useState } from 'react';
import { Button, type SheetHandle } from '@/components';
import { IntroducingMembershipsSheet } from '@/domain/hosting/introducing-memberships/IntroducingMembershipsSheet';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

export const passIntroduction: Exhibit[] = [
  {
    name: 'IntroducingMembershipsSheet',
    from: '@/domain/hosting/introducing-memberships/IntroducingMembershipsSheet',
    use: 'Tells a host what passes are, and leads to setting them up.',
    Demo: SheetDemo,
  },
];

function SheetDemo() {
  const sheet = useRef<SheetHandle>(null);
  const [hostHavePasses, setHostHavePasses] = useState(false);

  // The new state reaches the sheet with the next render, after present() has been called. With no
  // sheet mounted the call is skipped.
  function open(hasSold: boolean) {
    setHostHavePasses(hasSold);
    sheet.current?.present();
  }

  return (
    <>
      <Button preset="fullWidthBlue" text="For a new host" onPress={() => open(false)} />
      <Button preset="fullWidthInverse" text="For one who sold memberships" onPress={() => open(true)} />
      <IntroducingMembershipsSheet sheetRef={sheet} hostHavePasses={hostHavePasses} />
    </>
  );
}
