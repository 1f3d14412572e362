/*
 * Draws the selected listing over the map and keeps earlier cards alive until they have finished
 * leaving. The store knows just one selection, so the list of cards is held here: a selection is
 * added while rendering, and a card is dropped when its `FloatingCard` reports that it is gone.
 */
import { useEffect, useState } from 'react';
import { moderateScale } from '@/components';
import { COLLAPSED_SHEET_HEIGHT, useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { type ListingSelection, useListingSearchStore } from '@/domain/search/listingSearchStore';
import { FloatingCard } from './FloatingCard';
import { MapCardBody } from './MapCardBody';
import { useOpenListing } from './useOpenListing';

/** From the map's lower edge, which the collapsed sheet covers. */
const SELECTED_CARD_BOTTOM = COLLAPSED_SHEET_HEIGHT + moderateScale(16);

/** The card of the selected pin. It needs `CategoriesProvider` and `CollectionsDialogs` above it. */
export function CategoriesSelectedListingCard() {
  const selected = useListingSearchStore((state) => state.selectedListing);
  // The selected one, and before it those that are still on their way out.
  const [cards, setCards] = useState<ListingSelection[]>([]);
  const without = (all: ListingSelection[], { selectionSessionId }: ListingSelection) =>
    all.filter((card) => card.selectionSessionId !== selectionSessionId);
  // Setting state while rendering is allowed here because the check by object ends it after one
  // round. From [A], choosing B gives [A, B], and a fresh record of B replaces the old one under
  // the same key, so the card is redrawn and does not enter again. Clearing the selection leaves
  // the list alone, and its cards leave.
  if (selected && !cards.includes(selected)) setCards([...without(cards, selected), selected]);

  return cards.map((card) => (
    <SelectedCard
      key={card.selectionSessionId}
      selection={card}
      isLeaving={card.selectionSessionId !== selected?.selectionSessionId}
      onGone={() => setCards((all) => without(all, card))}
    />
  ));
}

type Props = { selection: ListingSelection; isLeaving: boolean; onGone(): void };

function SelectedCard({ selection: { listing, position }, isLeaving, onGone }: Props) {
  const { bottomSheetPosition } = useCategoriesProvider();
  const { openListing, dropPendingEvent } = useOpenListing();
  // The cleanup does the work: it drops a report still waiting when the card starts to leave or is
  // unmounted. A new record of the same selection changes neither dependency, so the report
  // survives it.
  useEffect(() => (isLeaving ? undefined : dropPendingEvent), [isLeaving, dropPendingEvent]);

  return (
    <FloatingCard
      bottom={SELECTED_CARD_BOTTOM}
      sheetPosition={bottomSheetPosition}
      coveredOpacity={0.5}
      isLeaving={isLeaving}
      onGone={onGone}
    >
      <MapCardBody
        listing={listing}
        context="CategoriesSelectedListingCard"
        onPress={() => openListing({ listing, position, distance: listing.distance ?? undefined })}
      />
    </FloatingCard>
  );
}
