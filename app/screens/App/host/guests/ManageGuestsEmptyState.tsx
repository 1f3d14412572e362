/*
 * Fills the space of the guest table with a picture, a title and a description, either for a
 * failed load or for a filter that matches nobody. A failure goes before the filter, both for the
 * words and for the button. The title is also handed to useAnnouncement.
 */
import { Button, presets, proTabManageGuests, Typography } from 'korvane';
import allGuests from 'korvane/assets/pro-tab/all-guests-empty-state.svg';
import favorites from 'korvane/assets/pro-tab/favorites-empty-state.svg';
import passHolders from 'korvane/assets/pro-tab/pass-holders-empty-state.svg';
import repeatGuests from 'korvane/assets/pro-tab/repeat-guests-empty-state.svg';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { ManageGuestsFilter } from '@/core/enums/manage';

const { title, description, cta } = proTabManageGuests.manageGuests.emptyState;

/**
 * Being checked against the record makes a filter without an entry a type error, while each entry
 * keeps its exact type.
 */
const EMPTY_STATES = {
  All: { title: title.all, description: description.all, Picture: allGuests },
  OneTimeGuests: { title: title.oneTime, description: description.oneTime, Picture: allGuests },
  RepeatGuests: { title: title.repeat, description: description.repeat, Picture: repeatGuests },
  Favorites: { title: title.favorites, description: description.favorites, Picture: favorites },
  PassHolders: { title: title.passholders, description: description.passholders, Picture: passHolders },
} satisfies Record<ManageGuestsFilter, object>;

type Props = { filter: ManageGuestsFilter; errorMessage?: string; onRetry(): void; listingId?: string };

/** In the place of the rows. */
export function ManageGuestsEmptyState({ filter, errorMessage, onRetry, listingId }: Props) {
  const navigation = useAppNavigation();
  // Compared with undefined, so that an empty message still counts as a failure.
  const hasFailed = errorMessage !== undefined;
  const { Picture, ...words } = hasFailed
    ? { title: 'Error loading guests', description: errorMessage, Picture: allGuests }
    : EMPTY_STATES[filter];
  useAnnouncement(words.title);

  // Passes are offered only where the listing is known, as the route is opened with its id. The
  // other filters have no button.
  const passesButton = filter === 'PassHolders' &&
    listingId && {
      label: cta.passholders,
      act: () => navigation.navigate('PoolPassesEntry', { listingId }),
    };
  // A failure under PassHolders offers the retry, not the passes.
  const button = hasFailed ? { label: 'Try again', act: onRetry } : passesButton;

  return (
    <View style={styles.notice}>
      <Picture aria-hidden width={286} height={216} />
      <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.words}>
        {words.title}
      </Typography>
      <Typography size="sm" weight="medium" color="text-secondary" style={styles.words}>
        {words.description}
      </Typography>
      {button && (
        <Button buttonStyle="capsule" onPress={button.act} style={styles.button}>
          {button.label}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[2], paddingTop: presets[5], paddingHorizontal: presets[4] },
  words: { maxWidth: 300, textAlign: 'center' },
  button: { minWidth: 200, marginTop: presets[3] },
});
