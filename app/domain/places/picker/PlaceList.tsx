/*
 * Turns place names into a titled section of rows. A press goes to the shared choice under the
 * title and the name, and the row reads its progress by the same pair.
 */
import type { IconKey } from '@/components';
import { PlaceRow } from './PlaceRow';
import { PlaceSection } from './PlaceSection';
import type { PlaceChoice } from './usePlaceChoice';

type Props = {
  icon: IconKey;
  title: string;
  places: readonly string[];
  separator?: boolean;
  choice: PlaceChoice;
};

/** A section of places. Without any it is not drawn. */
export function PlaceList({ icon, title, places, separator, choice }: Props) {
  // Filtered before the count, so [''] draws no section either.
  const named = places.filter(Boolean);
  if (named.length === 0) return null;

  return (
    <PlaceSection icon={icon} title={title} separator={separator}>
      {named.map((place) => (
        <PlaceRow
          key={place}
          text={place}
          {...choice.progressOf(title, place)}
          onPress={() => choice.pressedLocation(title, place)}
        />
      ))}
    </PlaceSection>
  );
}
