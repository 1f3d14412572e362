/*
 * Draws the host's guest list as a table, or a notice in its place when there is nothing to list.
 * The parent hands in the rows; an absent list gives placeholder rows under the captions, an empty
 * one gives the notice, which words itself by filter, listing kind and failure. Captions, rows and
 * placeholders take their widths from the same column hook, which keeps them in line. Pressing a
 * row stores its user in local state, and that state opens the details modal, whose closing clears
 * it again.
 */
import { Button, presets, proTabManageGuests, radius, Typography } from 'korvane';
import allGuests from 'korvane/assets/pro-tab/all-guests-empty-state.svg';
import favorites from 'korvane/assets/pro-tab/favorites-empty-state.svg';
import passHolders from 'korvane/assets/pro-tab/pass-holders-empty-state.svg';
import repeatGuests from 'korvane/assets/pro-tab/repeat-guests-empty-state.svg';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, useAppNavigation } from '@/components';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { ListingType } from '@/core/enums/listing';
import type { ManageGuestsFilter } from '@/core/enums/manage';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { ManageGuestModal } from './details/ManageGuestModal';
import { ManageGuestsTableRow } from './ManageGuestsTableRow';
import type { GuestRow } from './manageGuestsDocuments';
import { useGuestColumns } from './useGuestColumns';

const { columns: copy } = proTabManageGuests.manageGuests;

/**
 * Undefined and empty `guests` mean different things, so a caller must not swap one for the other.
 * What is left after `guests` and `listFooter` are taken out goes whole to the empty state, so a
 * prop added here has to be accepted there too. The footer is drawn with the table alone, not
 * beside the empty state.
 */
type Props = {
  /** Left out while the first guests load. */
  guests: readonly GuestRow[] | undefined;
  /** While a further page loads, or after it has failed. */
  listFooter?: ReactNode;
  filter: ManageGuestsFilter;
  /**
   * Read only when `guests` is an empty array. With rows present they stay in view, and with
   * `guests` left out the placeholders do, whatever stands here.
   */
  errorMessage?: string;
  onRetry(): void;
  /**
   * The listing whose passes the empty state can open. Without it the store's selected listing
   * still decides the wording, but no passes button appears.
   */
  listingId?: string;
};

export function ManageGuestsTable({ guests, listFooter, ...emptyState }: Props) {
  const columns = useGuestColumns();
  // The user of the row last pressed, or undefined while no details are open. It has to go back to
  // undefined on closing: pressing the same guest again would otherwise leave the state as it was,
  // and the modal would not open.
  const [selected, setSelected] = useState<GuestRow['user']>();

  return (
    <>
      {guests?.length === 0 ? (
        <ManageGuestsEmptyState {...emptyState} />
      ) : (
        <View style={styles.table}>
          <View aria-hidden style={[...columns.row, styles.header]}>
            <Caption style={columns.name}>{copy.name}</Caption>
            <Caption style={columns.total}>{copy.total}</Caption>
            <Caption style={columns.lastVisit}>{copy.lastVisit}</Caption>
            <View style={columns.actions} />
          </View>
          {guests ? (
            guests.map((guest) => (
              <ManageGuestsTableRow
                key={guest.user.id}
                item={guest}
                onPressMenu={() => setSelected(guest.user)}
              />
            ))
          ) : (
            <GuestRowsSkeleton />
          )}
          {listFooter}
        </View>
      )}
      {/* Outside the table, so that it stays open when the last favourite leaves the list. */}
      <ManageGuestModal guest={selected} onClose={() => setSelected(undefined)} />
    </>
  );
}

const Caption = ({ children, style }: { children: string; style: object }) => (
  <Typography size="xs" weight="semibold" color="text-secondary" numberOfLines={2} style={style}>
    {children}
  </Typography>
);

const { title, description, cta } = proTabManageGuests.manageGuests.emptyState;

/**
 * `satisfies` makes the compiler demand an entry for each filter, yet keeps the exact type of each
 * entry, so `Picture` can still be drawn as a component. One-time guests share the picture of the
 * full list.
 */
const EMPTY_STATES = {
  All: { title: title.all, description: description.all, Picture: allGuests },
  OneTimeGuests: { title: title.oneTime, description: description.oneTime, Picture: allGuests },
  RepeatGuests: { title: title.repeat, description: description.repeat, Picture: repeatGuests },
  Favorites: { title: title.favorites, description: description.favorites, Picture: favorites },
  PassHolders: { title: title.passholders, description: description.passholders, Picture: passHolders },
} satisfies Record<ManageGuestsFilter, object>;

/** Other spaces go without their kind: "your space listing" is nothing that one would say. */
const wordEmptyState = <State extends { description: string }>(state: State, listingType?: ListingType) =>
  isPool(listingType)
    ? state
    : { ...state, description: state.description.replace('your pool listing', 'your listing') };

/**
 * The part of the table's props that matters when there are no rows.
 */
type ManageGuestsEmptyStateProps = {
  filter: ManageGuestsFilter;
  errorMessage?: string;
  onRetry(): void;
  listingId?: string;
};

/** In the place of the rows. */
function ManageGuestsEmptyState({ filter, errorMessage, onRetry, listingId }: ManageGuestsEmptyStateProps) {
  const navigation = useAppNavigation();
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The listing passed in goes before the one selected in the store. Its type decides whether the
  // description may speak of a pool.
  const listingType = useListingType(listingId ?? selectedId);
  // Tested against undefined, not for truth, so an empty message still counts as a failure and
  // brings the retry button.
  const hasFailed = errorMessage !== undefined;
  // A failure takes precedence over the filter's own words, since an empty list then says nothing
  // about the guests. `Picture` is split off because it is drawn as a component, while `words`
  // keeps the title and description as text.
  const { Picture, ...words } = hasFailed
    ? { title: 'Error loading guests', description: errorMessage, Picture: allGuests }
    : wordEmptyState(EMPTY_STATES[filter], listingType);
  useAnnouncement(words.title);

  // An object only under the PassHolders filter and with a `listingId`; in other cases it is falsy
  // and the button is left out. The link needs the id itself, so the selected listing does not
  // stand in for it here.
  const passesButton = filter === 'PassHolders' &&
    listingId && {
      label: cta.passholders,
      act: () => openRouteEntry(navigation, hostPassesEntry(listingId)),
    };
  // There is room for one action. After a failure it is the retry, even under PassHolders, where
  // the passes button would otherwise stand.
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

/**
 * Six placeholder rows. The numbers serve only as keys.
 */
const ROWS = [1, 2, 3, 4, 5, 6];
/**
 * Width and height alike, so that the full corner radius turns the square into a circle.
 */
const PHOTO = 36;

/** In the place of the first rows of the table, column by column. */
function GuestRowsSkeleton() {
  // The same columns as the header and the real rows, so nothing shifts sideways when the guests
  // arrive.
  const columns = useGuestColumns();
  return (
    <View role="progressbar" aria-label="Loading your guests">
      {ROWS.map((row) => (
        <View key={row} style={[...columns.row, styles.skeletonRow]}>
          <View style={[columns.name, styles.person]}>
            <SkeletonLoader width={PHOTO} height={PHOTO} style={styles.photo} />
            <SkeletonLoader width="45%" height={14} style={styles.nameLine} />
          </View>
          <View style={columns.total}>
            <SkeletonLoader width="70%" height={14} style={styles.value} />
          </View>
          <View style={columns.lastVisit}>
            <SkeletonLoader width="85%" height={14} style={styles.value} />
          </View>
          <View style={columns.actions} />
        </View>
      ))}
    </View>
  );
}

/**
 * `skeletonRow` has the minimum height of a real row, 64, so six placeholders take about the room
 * of six short rows. `value` pushes its bars to the far edge of their columns, and `words` limits
 * the notice to a narrow centred block.
 */
const styles = StyleSheet.create({
  table: { paddingHorizontal: horizontalSpacing.midLarge },
  header: { minHeight: 40 },
  notice: { alignItems: 'center', gap: presets[2], paddingTop: presets[5], paddingHorizontal: presets[4] },
  words: { maxWidth: 300, textAlign: 'center' },
  button: { minWidth: 200, marginTop: presets[3] },
  skeletonRow: { minHeight: 64 },
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  photo: { borderRadius: radius.full },
  nameLine: { borderRadius: radius.sm },
  value: { alignSelf: 'flex-end', borderRadius: radius.sm },
});
