/*
 * Shows a tennis court's count, surface, use and ADA friendliness, leaving out what is missing.
 * "Mixed" use keeps that wording here, as no other is passed.
 */
import type { DetailsOf } from '@/screens/App/listing/features/DetailsOf';
import { ADA } from './ADA';
import { Characteristic } from './Characteristic';
import { CourtCount } from './CourtCount';
import { SpaceUseType } from './SpaceUseType';

export function TennisCourtCharacteristics({ details }: { details: DetailsOf<'TennisCourtListing'> }) {
  return (
    <>
      <CourtCount courtCount={details.courtCount} />
      <Characteristic text={details.courtSurface} />
      <SpaceUseType spaceUseType={details.spaceUseType} />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}
