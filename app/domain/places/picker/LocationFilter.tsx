import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, TextInput } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { dismissOnDrag } from '@/components/frames/plain/dismissOnDrag';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { Localization } from '@/core/localization/Localization';
import { useSearchStore } from '@/core/stores/searchStore';
import { LookupNotice } from './LookupNotice';
import { NearMe } from './NearMe';
import { PlaceList } from './PlaceList';
import { useNearMe } from './useNearMe';
import { type PlacePickerProps, usePlaceChoice } from './usePlaceChoice';
import { usePlaceSuggestions } from './usePlaceSuggestions';

/** Chooses the place to search around. It scrolls by itself, on a screen and in a sheet. */
export function LocationFilter(props: PlacePickerProps) {
  const { isInSheet } = useEnclosingSheet();
  const { bottom } = useSafeAreaInsets();
  const { typed, onChangeText, suggestions, lookup, retry } = usePlaceSuggestions();
  const nearMe = useNearMe();
  const choice = usePlaceChoice(props, nearMe.address);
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

const styles = StyleSheet.create({
  picker: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
  field: { backgroundColor: colors['background-tertiary'], boxShadow: [] },
  list: { flex: 1 },
});
