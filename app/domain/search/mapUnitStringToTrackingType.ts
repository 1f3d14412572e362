import { MaxDistanceMeasurementUnit } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';

/** An unknown unit counts as the one of the device's region. */
export function mapUnitStringToTrackingType(unit?: string | null): MaxDistanceMeasurementUnit {
  const { KM, Mi } = MaxDistanceMeasurementUnit;
  if (unit === 'kilometers' || unit === 'km') return KM;
  if (unit === 'miles' || unit === 'mi') return Mi;
  return Localization().getValuesFromRegion().distance === 'mile' ? Mi : KM;
}
