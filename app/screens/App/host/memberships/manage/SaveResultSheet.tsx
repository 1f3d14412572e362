/*
 * Tells the host what a save has done, worked out from a single outcome. Whether anything went off
 * sale settles the title, the first sentence and whether the list of passes is drawn. The count of
 * affected members only adds a second sentence.
 */
import pluralize from 'pluralize';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import type { HourBundle } from '@/domain/passes/hourBundles';
import { HostMembershipDynamicSheet } from './HostMembershipDynamicSheet';
import { TierList } from './TierList';

export type Outcome = {
  /** What the save has taken off sale. */
  offSale: readonly HourBundle[];
  /** They hold a pass that has new terms, or is no longer sold. */
  affectedMembers: number;
};

type Props = { sheetRef: RefObject<SheetHandle | null>; outcome: Outcome | undefined };

/**
 * Gives false for a count of 0, which filter(Boolean) later drops from the description. A count of
 * 1 reads "1 member keeps", and 3 reads "3 members keep".
 */
const describeMembers = (count: number) =>
  count > 0 &&
  `${pluralize('member', count, true)} ${count === 1 ? 'keeps' : 'keep'} the Pass they bought until their month ends.`;

/** Says exactly what a save has done. */
export function SaveResultSheet({ sheetRef, outcome: { offSale, affectedMembers } = NOTHING }: Props) {
  const isOff = offSale.length > 0;
  const news = isOff
    ? `Guests can no longer buy ${offSale.length === 1 ? 'it' : 'them'}.`
    : 'Guests see your changes right away.';

  return (
    <HostMembershipDynamicSheet
      sheetRef={sheetRef}
      icon="CheckOutlined"
      iconCentered
      title={isOff ? 'Off sale' : 'Your Passes are updated'}
      extraRender={() => isOff && <TierList tiers={offSale} />}
      description={[news, describeMembers(affectedMembers)].filter(Boolean).join(' ')}
      buttonCta="Okay"
    />
  );
}

/**
 * Used while there is no outcome yet. It is read only at render, so it can stand below the
 * component.
 */
const NOTHING: Outcome = { offSale: [], affectedMembers: 0 };
