/*
 * Draws the section for the phone's own location: a row that asks for access until an address is
 * known, then a row that chooses this address. The location state and the choice both come in as
 * props, so the component itself keeps nothing.
 */
import { PlaceRow } from './PlaceRow';
import { PlaceSection } from './PlaceSection';
import type { NearMeProblem, useNearMe } from './useNearMe';
import type { PlaceChoice } from './usePlaceChoice';

/**
 * Also names the section to the choice. Progress is read and presses are reported under this same
 * title, so they have to match.
 */
const TITLE = 'Find listings near me';

/** Why there is no address yet, and what the person can do about it. */
const NOTES: Record<NearMeProblem, string> = {
  refused: 'Lagunex needs your location to look near you. Tap to allow it, or type a place.',
  blocked: "Location is turned off for Lagunex. Tap to open your phone's settings, or type a place.",
  lost: "We couldn't find out where you are. Tap to try again, or type a place.",
};

type Props = { nearMe: ReturnType<typeof useNearMe>; choice: PlaceChoice };

export function NearMe({ nearMe, choice }: Props) {
  const { address, isLocating, problem, requestLocationServices } = nearMe;

  return (
    <PlaceSection icon="locationArrow" title={TITLE} separator>
      {address ? (
        <PlaceRow
          text={address}
          {...choice.progressOf(TITLE, address)}
          onPress={() => choice.pressedLocation(TITLE, address, true)}
        />
      ) : (
        <PlaceRow
          text="Enable location services"
          note={problem && NOTES[problem]}
          isLoading={isLocating}
          onPress={requestLocationServices}
        />
      )}
    </PlaceSection>
  );
}
