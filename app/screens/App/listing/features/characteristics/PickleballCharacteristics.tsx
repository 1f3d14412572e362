/*
 * Shows a pickleball court's facts in fixed order: count, size, net, use and ADA. Missing ones
 * leave no gap, as the small components return null for them.
 */
import type { DetailsOf } from '@/screens/App/listing/features/DetailsOf';
import { ADA } from './ADA';
import { Characteristic } from './Characteristic';
import { CourtCount } from './CourtCount';
import { SpaceUseType } from './SpaceUseType';

export function PickleballCharacteristics({ details }: { details: DetailsOf<'PickleballCourtListing'> }) {
  // Size and net type double as the names of their icons.
  return (
    <>
      <CourtCount courtCount={details.courtCount} />
      <Characteristic text={details.courtSize} />
      <Characteristic text={details.netType} />
      <SpaceUseType spaceUseType={details.spaceUseType} />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}
