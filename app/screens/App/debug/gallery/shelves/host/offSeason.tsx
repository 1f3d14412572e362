/*
 * Shows what a host meets when closing a pool for the season: tips, an invitation to list another
 * space and an offer to stay open at a discount. The tips and the bolded paragraph are drawn in
 * place, while the other two are sheets that WithSheet opens from a labelled button. Each sheet
 * gets its ref from the wrapper around it.
 */
import { BoldedText } from '@/components/text/BoldedText';
import { ListAnNivloSheet } from '@/domain/listing-availability/off-season/ListAnNivloSheet';
import { OffSeasonTips } from '@/domain/listing-availability/off-season/OffSeasonTips';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';
import { DiscountOffSeason } from '@/screens/App/host/settings/off-season/DiscountOffSeason';

export const offSeason: Exhibit[] = [
  {
    name: 'OffSeasonTips',
    from: '@/domain/listing-availability/off-season/OffSeasonTips',
    use: 'What a host should know before they close for the winter. It has no buttons of its own.',
    Demo: TipsDemo,
  },
  {
    name: 'ListAnNivloSheet',
    from: '@/domain/listing-availability/off-season/ListAnNivloSheet',
    use: 'Invites a host to list a space that is good in the cold. Only its buttons close it.',
    Demo: InvitationDemo,
  },
  {
    name: 'DiscountOffSeason',
    from: '@/screens/App/host/settings/off-season/DiscountOffSeason',
    use: 'Offers a host to stay open for less. Only this shelf shows it.',
    Demo: DiscountDemo,
  },
  {
    name: 'BoldedText',
    from: '@/components/text/BoldedText',
    use: 'A paragraph that says itself which of its words are bold or blue.',
    // The marks are part of the string: asterisks enclose the bold words and a pair of blue tags
    // the blue ones. Inside a quoted attribute JSX does not read those tags as elements, so they
    // reach the component as plain text.
    Demo: () => (
      <BoldedText description="*Thinking of moving?* Write to <blue>hostcare@lagunex.test</blue>." />
    ),
  },
];

/**
 * Both forms are drawn directly on the shelf. With isModal the tips still get no sheet around
 * them, so the difference between the two can be compared side by side.
 */
function TipsDemo() {
  return (
    <>
      <Specimen caption="On a screen">
        <OffSeasonTips />
      </Specimen>
      <Specimen caption="isModal">
        <OffSeasonTips isModal />
      </Specimen>
    </>
  );
}

/**
 * Each version has a WithSheet of its own, so each button presents its own sheet. With one ref
 * between them, both buttons would reach whichever sheet attached last.
 */
function InvitationDemo() {
  return (
    <Specimen row caption="After a pool has gone off season, or by itself (isGlobal)">
      <WithSheet label="After a pool">{(sheet) => <ListAnNivloSheet sheetRef={sheet} />}</WithSheet>
      <WithSheet label="By itself">{(sheet) => <ListAnNivloSheet sheetRef={sheet} isGlobal />}</WithSheet>
    </Specimen>
  );
}

/**
 * The undefined coverUrl shows the sheet as it looks without a cover photo. The success handler is
 * empty, so accepting the offer has no further effect on this shelf.
 */
function DiscountDemo() {
  return (
    <WithSheet label="Offer a discount">
      {(sheet) => <DiscountOffSeason sheetRef={sheet} coverUrl={undefined} onSuccess={() => {}} />}
    </WithSheet>
  );
}
