import { proTabManageGuests, Typography } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { ManageGuestsFilter } from '@/core/enums/manage';
import { ManageGuestModal } from './details/ManageGuestModal';
import { guestColumns } from './guestColumns';
import { ManageGuestsEmptyState } from './ManageGuestsEmptyState';
import { ManageGuestsTableRow } from './ManageGuestsTableRow';
import type { GuestRow } from './manageGuestsDocuments';

const { columns } = proTabManageGuests.manageGuests;

type Props = {
  guests: readonly GuestRow[];
  /** While a further page loads, or after it has failed. */
  listFooter?: ReactNode;
  filter: ManageGuestsFilter;
  errorMessage?: string;
  onRetry(): void;
  listingId?: string;
};

export function ManageGuestsTable({ guests, listFooter, ...emptyState }: Props) {
  const [selectedId, setSelectedId] = useState<string>();

  return (
    <>
      {guests.length === 0 ? (
        <ManageGuestsEmptyState {...emptyState} />
      ) : (
        <View style={styles.table}>
          <View aria-hidden style={[guestColumns.row, styles.header]}>
            <Caption style={guestColumns.name}>{columns.name}</Caption>
            <Caption style={guestColumns.value}>{columns.total}</Caption>
            <Caption style={guestColumns.value}>{columns.lastVisit}</Caption>
            <View style={guestColumns.actions} />
          </View>
          {guests.map((guest) => (
            <ManageGuestsTableRow
              key={guest.user.id}
              item={guest}
              onPressMenu={() => setSelectedId(guest.user.id)}
            />
          ))}
          {listFooter}
        </View>
      )}
      {/* It stays while the last favourite is taken off the list behind it. */}
      <ManageGuestModal userId={selectedId} onClose={() => setSelectedId(undefined)} />
    </>
  );
}

const Caption = ({ children, style }: { children: string; style: object }) => (
  <Typography size="xs" weight="semibold" color="text-secondary" numberOfLines={1} style={style}>
    {children}
  </Typography>
);

const styles = StyleSheet.create({
  table: { paddingHorizontal: horizontalSpacing.midLarge },
  header: { minHeight: 40 },
});
