/*
 * Shows a pool's water system, size, depth, use and ADA friendliness, with lengths in the unit of
 * the listing's country. Each fact stands or falls alone, but a size needs both length and width,
 * and a depth both ends.
 */
import { Localization } from '@/core/localization/Localization';
import type { DetailsOf } from '@/screens/App/listing/features/DetailsOf';
import { ADA } from './ADA';
import { Characteristic } from './Characteristic';
import { SpaceUseType } from './SpaceUseType';

type Props = { details: DetailsOf<'PoolListing'>; countryCode: string };

export function PoolCharacteristics({ details, countryCode }: Props) {
  const { waterSystem, poolLength, poolWidth, poolShallowEndSize, poolDeepEndSize } = details;
  const { formatSize } = Localization(countryCode);

  // For US, 30 and 15 read "30 ft by 15 ft"; for AU, "9.14 m by 4.57 m".
  return (
    <>
      <Characteristic icon="WaterSystem" text={waterSystem} />
      {!!poolLength && !!poolWidth && (
        <Characteristic
          icon="PoolSize"
          text={`${formatSize(poolLength, 'short')} by ${formatSize(poolWidth, 'short')}`}
        />
      )}
      {!!poolShallowEndSize && !!poolDeepEndSize && (
        <Characteristic
          icon="PoolDepth"
          text={`${formatSize(poolShallowEndSize)} to ${formatSize(poolDeepEndSize, 'short')} deep`}
        />
      )}
      <SpaceUseType spaceUseType={details.spaceUseType} mixedWording="Indoor/Outdoor" />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}
