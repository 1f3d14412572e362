/*
 * Lets a person pick a place by typing, from recent or popular ones, or by the phone's location.
 * Typed text goes through a debounced lookup whose answer fills the suggestions; while there are
 * some, they replace the other three sections. Every row hands its press to one shared choice,
 * which also tells each row its progress, so the sections keep no state of their own. Notices
 * about a lookup stand above the rows and do not replace them, so there is still something to
 * choose after a failure.
 */
import { colors, presets } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, Icon, type IconKey, Text, TextInput } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { dismissOnDrag } from '@/components/frames/plain/dismissOnDrag';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Localization } from '@/core/localization/Localization';
import { getStoredRegion } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { Logger } from '@/core/logging/Logger';
import { useSearchStore } from '@/core/stores/searchStore';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { getPlaceAutocompletions } from '@/domain/places/placeService';
import { LookupNotice } from './LookupNotice';
import { PlaceRow } from './PlaceRow';
import { type NearMeProblem, useNearMe } from './useNearMe';
import { type PlaceChoice, type PlacePickerProps, usePlaceChoice } from './usePlaceChoice';

/** Chooses the place to search around. It scrolls by itself, on a screen and in a sheet. */
export function LocationFilter(props: PlacePickerProps) {
  const { isInSheet } = useEnclosingSheet();
  const { bottom } = useSafeAreaInsets();
  const { typed, onChangeText, suggestions, lookup, retry } = usePlaceSuggestions();
  const nearMe = useNearMe();
  const choice = usePlaceChoice(props, nearMe.address);
  // Drawn in reverse, with the last entry on top. The list is copied first, because reverse()
  // works in place and would otherwise change the store's own array.
  const recentSearches = useSearchStore((state) => state.recentSearches);

  return (
    <KeyboardAvoider enabled={!isInSheet} style={styles.picker}>
      <TextInput
        isBottomSheet
        aria-label="City or neighborhood"
        placeholder="City or neighborhood"
        placeholderTextColor={colors['dark-gray']}
        icon="SearchLeft"
        autoCorrect={false}
        returnKeyType="search"
        value={typed}
        onChangeText={onChangeText}
        style={styles.field}
      />
      <ScrollBody
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode={dismissOnDrag}
        contentContainerStyle={{ paddingBottom: bottom + presets[3] }}
        style={styles.list}
      >
        {lookup.outcome === 'nothing' && (
          <LookupNotice
            title={`We can't find “${lookup.text.trim()}”`}
            message="Check the spelling, or try a city nearby."
          />
        )}
        {(lookup.outcome === 'failed' || lookup.outcome === 'loading') && (
          <LookupNotice
            title="We couldn't load suggestions"
            message="Check your connection and try again."
            isRetrying={lookup.outcome === 'loading'}
            onRetry={retry}
          />
        )}
        {suggestions.length > 0 ? (
          <PlaceList icon="search" title="Suggested locations" places={suggestions} choice={choice} />
        ) : (
          <>
            <NearMe nearMe={nearMe} choice={choice} />
            <PlaceList
              icon="recentClock"
              title="Recent searches"
              places={[...recentSearches].reverse()}
              separator
              choice={choice}
            />
            <PlaceList
              icon="popularFire"
              title="Popular locations"
              places={Localization().getPopularDestinations()}
              choice={choice}
            />
          </>
        )}
      </ScrollBody>
    </KeyboardAvoider>
  );
}

/**
 * How long the typing has to rest before a lookup goes out.
 */
const PAUSE_MS = 500;
/**
 * Shorter texts are not looked up: "si" asks for nothing, "sil" does. The empty text is exempt.
 */
const MIN_LENGTH = 3;

/**
 * The text is the one that was looked up, which may lag behind the field. 'loading' is set only
 * when a lookup follows a failed one; otherwise the former outcome stands until the answer comes.
 */
type Lookup = { text: string; outcome: 'loading' | 'found' | 'nothing' | 'failed' };

/**
 * Counts as 'found' so that no notice shows before anything has been typed.
 */
const NO_LOOKUP: Lookup = { text: '', outcome: 'found' };

/**
 * Narrows the search to a region only for a stored 'au'; otherwise the region is left undefined.
 * Equal descriptions are merged, since the rows use the text as their key.
 */
async function suggestPlaces(addressInput: string) {
  const region = (await getStoredRegion()) === 'au' ? Region.AU : undefined;
  const predictions = await getPlaceAutocompletions({ addressInput, region });
  return [...new Set(predictions.map(({ description }) => description))];
}

/** The places that fit what is typed, asked for in its pauses. A failure leaves the former ones standing. */
function usePlaceSuggestions() {
  const [typed, setTyped] = useState('');
  const [suggestions, setSuggestions] = useState<string[]>([]);
  const [lookup, setLookup] = useState(NO_LOOKUP);
  const request = useLatestRequest();

  function onChangeAddress(text: string) {
    // Begun before the request goes out, so that a lookup still under way becomes late. Without
    // this a slow answer for "miami" could replace the suggestions for "austin".
    const isLate = request.begin();
    // A notice stands until the next answer, so that the rows below it do not jump.
    setLookup((before) => (before.outcome === 'failed' ? { text, outcome: 'loading' } : before));
    return suggestPlaces(text).then(
      (places) => {
        if (isLate()) return;
        setSuggestions(places);
        // No places for a blank text is no failed search, so it counts as 'found' and an emptied
        // field gets no "We can't find" notice.
        setLookup({ text, outcome: places.length > 0 || !text.trim() ? 'found' : 'nothing' });
      },
      (error) => {
        // Late failures are logged as well; only the newest one may change the notice.
        Logger.error(error);
        if (!isLate()) setLookup({ text, outcome: 'failed' });
      },
    );
  }

  const lookUpLater = useDebouncedCall(onChangeAddress, PAUSE_MS);

  function onChangeText(text: string) {
    setTyped(text);
    // One or two characters start no lookup of their own, and the suggestions already shown stay.
    if (text.length > 0 && text.length < MIN_LENGTH) return;
    lookUpLater(text);
    // An emptied field has nothing to wait for.
    if (!text) lookUpLater.flush();
  }

  // A retry goes out at once, without the typing pause, and asks again for the text of the last
  // lookup.
  return { typed, onChangeText, suggestions, lookup, retry: () => onChangeAddress(lookup.text) };
}

type PlaceListProps = {
  icon: IconKey;
  title: string;
  places: readonly string[];
  separator?: boolean;
  choice: PlaceChoice;
};

/** A section of places. Without any it is not drawn. */
function PlaceList({ icon, title, places, separator, choice }: PlaceListProps) {
  // Empty names go first, so a list that holds nothing else counts as empty and draws no heading.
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

/**
 * Both the heading and the name under which the choice tracks this section's row, so the two uses
 * have to stay the same.
 */
const NEAR_ME = 'Find listings near me';

/** Why there is no address yet, and what the person can do about it. */
const PROBLEM_NOTES: Record<NearMeProblem, string> = {
  refused: 'Lagunex needs your location to look near you. Tap to allow it, or type a place.',
  blocked: "Location is turned off for Lagunex. Tap to open your phone's settings, or type a place.",
  lost: "We couldn't find out where you are. Tap to try again, or type a place.",
};

type NearMeProps = { nearMe: ReturnType<typeof useNearMe>; choice: PlaceChoice };

/**
 * Shows one row in either case. With an address it is a place to choose, and the third argument
 * marks the press as near me; without one the same spot asks for the location, with a note once
 * there is a problem.
 */
function NearMe({ nearMe, choice }: NearMeProps) {
  const { address, isLocating, problem, requestLocationServices } = nearMe;

  return (
    <PlaceSection icon="locationArrow" title={NEAR_ME} separator>
      {address ? (
        <PlaceRow
          text={address}
          {...choice.progressOf(NEAR_ME, address)}
          onPress={() => choice.pressedLocation(NEAR_ME, address, true)}
        />
      ) : (
        <PlaceRow
          text="Enable location services"
          note={problem && PROBLEM_NOTES[problem]}
          isLoading={isLocating}
          onPress={requestLocationServices}
        />
      )}
    </PlaceSection>
  );
}

type PlaceSectionProps = {
  icon: IconKey;
  title: string;
  /** Draws a line below the section. */
  separator?: boolean;
  children: ReactNode;
};

/**
 * Gives the sections their common frame. The title has the heading role, so that screen readers
 * announce it as one.
 */
const PlaceSection = ({ icon, title, separator, children }: PlaceSectionProps) => (
  <View style={[styles.section, separator && styles.separator]}>
    <View style={styles.header}>
      <Icon icon={icon} />
      <Text role="heading" preset="h4" weight="bold" text={title} style={styles.title} />
    </View>
    {children}
  </View>
);

/**
 * The picker and its list both take the free height, which leaves the list to scroll below the
 * field.
 */
const styles = StyleSheet.create({
  picker: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
  field: { backgroundColor: colors['background-tertiary'], boxShadow: [] },
  list: { flex: 1 },
  section: { paddingTop: presets[4], paddingBottom: presets[3] },
  separator: { borderBottomWidth: 1, borderBottomColor: colors['border-tertiary'] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginBottom: presets[1] },
  title: { flex: 1 },
});
