/*
 * Works out what a listing page must say instead of showing its sections, and draws that message.
 * `findListingProblem` turns the loaded data, the error and the connection state into a plain
 * object, or `undefined` when nothing stands in the way. `ListingError` takes that same object as
 * its props, so a caller can spread the one into the other.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type IconName, LagunexSvg } from '@/components';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ListingDetail } from '@/domain/listing-detail/ListingDetailContext';

/**
 * Leaving out `onRetry` means that trying again is not offered, which also changes the look of the
 * "Go back" button.
 */
type ListingProblem = { icon: IconName; title: string; subtitle?: string; onRetry?(): void };

/** Why there is no listing to show, if there is none. */
export function findListingProblem(
  { data, error, retry }: Pick<ListingDetail, 'data' | 'error' | 'retry'>,
  isOffline: boolean,
): ListingProblem | undefined {
  // Comes first, so a listing that is gone or not public is reported as such even while offline.
  // Without `data` nothing is known yet, and the checks below decide.
  if (data && (data.listingDetails.__typename === 'ListingNotFoundError' || !data.poolPublic)) {
    return {
      icon: 'Error404',
      title: 'Listing not found',
      subtitle: 'Listing is no longer active or does not exist',
    };
  }
  // Stands before the error, so a request that failed while offline gets the advice about the
  // connection. It also applies when a public listing has already loaded.
  if (isOffline) {
    return {
      icon: 'ErrorNetwork',
      title: 'No internet connection',
      subtitle: 'Please check your internet connection and try again.',
      onRetry: retry,
    };
  }
  // A first request still under way has neither data nor error and is no problem either.
  if (!error) return undefined;
  // What a failed request says of itself is no sentence for a guest.
  const reason = isServerRefusal(error) && error.message;
  // `reason` is `false` for an error that is no refusal and may be an empty string for one that
  // is; `||` sends both to the general sentence, where `??` would let them through.
  return {
    icon: 'ErrorNetwork',
    title: reason || "Something went wrong, listing can't be displayed",
    onRetry: retry,
  };
}

/**
 * With a retry, "Try again" is the full-width button and "Go back" shrinks to a link beneath it;
 * without one, "Go back" is the sole button and takes the full-width look itself.
 */
export function ListingError({ icon, title, subtitle, onRetry }: ListingProblem) {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + presets[3] }]}>
      <View role="alert" style={styles.words}>
        <LagunexSvg icon={icon} />
        <Text role="heading" preset="title-4" weight="bold" style={styles.text}>
          {title}
        </Text>
        {subtitle && (
          <Text color="secondary" style={styles.text}>
            {subtitle}
          </Text>
        )}
      </View>
      {onRetry && (
        <Button preset="fullWidthPrimary" text="Try again" onPress={onRetry} style={styles.button} />
      )}
      <Button
        preset={onRetry ? 'linkInline' : 'fullWidthPrimary'}
        text="Go back"
        onPress={() => navigation.goBack()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: presets[2] },
  words: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    padding: presets[4],
  },
  text: { textAlign: 'center' },
  button: { width: '80%' },
});
