/*
 * Shows a home's area, its use type and whether it is ADA friendly. The area arrives in square
 * feet and is converted only where the country measures in metres; without an area that line is
 * left out.
 */
import { Localization } from '@/core/localization/Localization';
import type { DetailsOf } from '@/screens/App/listing/features/DetailsOf';
import { ADA } from './ADA';
import { Characteristic } from './Characteristic';
import { SpaceUseType } from './SpaceUseType';

type Props = { details: DetailsOf<'HomeListing'>; countryCode: string };

/** Of square feet: "500 ft²", in Australia "46 m²". */
function formatArea(squareFeet: number, countryCode: string) {
  const { convertFeetToMeters, formatSize, getValuesFromRegion } = Localization(countryCode);
  // Decides both the number and its unit. For AU, 500 is multiplied twice by 0.3048 and rounded to
  // 46.
  const isMetric = getValuesFromRegion().measure === 'meter';
  // Converted along both sides.
  const area = isMetric ? Math.round(convertFeetToMeters(convertFeetToMeters(squareFeet))) : squareFeet;
  // `false` keeps the finished number from being converted again.
  return `${formatSize(area, 'short', false)}²`;
}

export function HomeCharacteristics({ details, countryCode }: Props) {
  const { spaceArea, spaceUseType, isAdaFriendly } = details;

  return (
    <>
      {!!spaceArea && (
        <Characteristic icon="SquareFoot" text={`About ${formatArea(spaceArea, countryCode)}`} />
      )}
      <SpaceUseType spaceUseType={spaceUseType} mixedWording="Indoor/Outdoor" />
      <ADA isAdaFriendly={isAdaFriendly} />
    </>
  );
}
