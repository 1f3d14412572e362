import { proTabManageGuests, Typography } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { ManageGuestsFilter } from '@/core/enums/manage';
import { ManageGuestModal } from './details/ManageGuestModal';
import { GuestRowsSkeleton } from './GuestRowsSkeleton';
import { ManageGuestsEmptyState } from './ManageGuestsEmptyState';
import { ManageGuestsTableRow } from './ManageGuestsTableRow';
import type { GuestRow } from './manageGuestsDocuments';
import { useGuestColumns } from './useGuestColumns';

const { columns: copy } = proTabManageGuests.manageGuests;

type Props = {
  /** Left out while the first ones are on their way. */
  guests: readonly GuestRow[] | undefined;
  /** While a further page loads, or after it has failed. */
  listFooter?: ReactNode;
  filter: ManageGuestsFilter;
  errorMessage?: string;
  onRetry(): void;
  listingId?: string;
};

export function ManageGuestsTable({ guests, listFooter, ...emptyState }: Props) {
  const columns = useGuestColumns();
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
      {/* It stays while the last favourite is taken off the list behind it. */}
      <ManageGuestModal guest={selected} onClose={() => setSelected(undefined)} />
    </>
  );
}

const Caption = ({ children, style }: { children: string; style: object }) => (
  <Typography size="xs" weight="semibold" color="text-secondary" numberOfLines={2} style={style}>
    {children}
  </Typography>
);

const styles = StyleSheet.create({
  table: { paddingHorizontal: horizontalSpacing.midLarge },
  header: { minHeight: 40 },
});
