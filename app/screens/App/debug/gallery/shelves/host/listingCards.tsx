/*
 * Shows the cards and selectors by which a host recognises and picks a listing, plus the prompt
 * about unfinished ones. All exhibits draw on three made-up listings built on each other by
 * spreading: DRAFT is the base, LIVE adds to it and COURT changes LIVE. Presses mostly do nothing
 * here; only the selectors change a value, and the prompt's button presents its sheet.
 */
import { presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
import { ListingCardContent } from '@/domain/hosting/listing-cards/ListingCardContent';
import { ManageListingCardV2 } from '@/domain/hosting/listing-cards/ManageListingCardV2';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const listingCards: Exhibit[] = [
  {
    name: 'ListingCardContent',
    from: '@/domain/hosting/listing-cards/ListingCardContent',
    use: "What a host's listing is recognised by, unfinished ones too.",
    Demo: Contents,
  },
  {
    name: 'ListingSelectorV2',
    from: '@/domain/listing-selector/ListingSelectorV2',
    use: 'Changes the listing that a screen works on.',
    Demo: Selectors,
  },
  {
    name: 'ManageListingCardV2',
    from: '@/domain/hosting/listing-cards/ManageListingCardV2',
    use: 'A row that leads to one of the listings. useManageListingCard chooses the generation.',
    Demo: ManageCards,
  },
  {
    name: 'IncompleteListing',
    from: '@/domain/hosting/unfinished/IncompleteListing',
    use: 'Asks whether to finish a listing before another one is begun.',
    Demo: Prompt,
  },
];

/**
 * The cast lets a handful of fields pass for a whole HostListing. The compiler therefore won't
 * report a field that a card starts to read and this object lacks; it has to be added by hand.
 */
const DRAFT = {
  id: '0',
  title: '',
  status: ListingStatus.Waitlisted,
  listingType: { name: 'pool' },
  onboardingPercentageComplete: 40,
} as HostListing;

/**
 * The spread comes first so that the id, title and status below replace the draft's. What is not
 * replaced stays, so LIVE also carries the listing type and the 40 percent of onboarding.
 */
const LIVE = {
  ...DRAFT,
  id: '1',
  title: 'Olive Grove Saltwater Pool',
  status: ListingStatus.Live,
  city: 'Los Angeles',
  state: 'CA',
  max_guests: 12,
  currentPoolPrice: { pricing_scheme: 'DAILY', daily_price: 240 },
} as HostListing;

function Contents() {
  return (
    <View style={styles.cards}>
      <Specimen caption="showStatus">
        <ListingCardContent listing={DRAFT} showStatus />
      </Specimen>
      <Specimen caption="showMoreIcon">
        <ListingCardContent listing={LIVE} showMoreIcon openSelector={() => {}} />
      </Specimen>
      <Specimen caption="showStatus, showChevronIcon">
        <ListingCardContent listing={LIVE} showStatus showChevronIcon />
      </Specimen>
    </View>
  );
}

/**
 * Takes its city, guest limit and daily price of 240 from LIVE. It needs an id of its own, because
 * the selectors tell listings apart by id.
 */
const COURT = { ...LIVE, id: '2', title: 'Fig Tree Court', status: ListingStatus.Paused };

/**
 * Both selectors sit inside one WithValue and get the same props, so a choice made in either shows
 * in the other.
 */
function Selectors() {
  return (
    <WithValue initial={LIVE}>
      {(listing, select) => {
        const props = {
          listings: [LIVE, COURT, DRAFT],
          selectedListing: listing,
          showListingStatus: true,
          // The selector reports an id, while the value kept is a whole listing, so the id is
          // turned back into one here: '1' gives LIVE and '2' gives COURT.
          onSelectListingId: (id: string) => select(id === LIVE.id ? LIVE : COURT),
        };
        return (
          <View style={styles.cards}>
            <Specimen caption="onDeleteListing">
              <ListingSelectorV2 {...props} onDeleteListing={() => {}} />
            </Specimen>
            <Specimen caption="compactTrigger, directSelection">
              <ListingSelectorV2 {...props} compactTrigger directSelection />
            </Specimen>
          </View>
        );
      }}
    </WithValue>
  );
}

function ManageCards() {
  return (
    <View style={styles.cards}>
      {[DRAFT, LIVE].map((listing) => (
        <ManageListingCardV2 key={listing.id} listing={listing} onPress={() => {}} />
      ))}
    </View>
  );
}

/**
 * Button and sheet are drawn by the same component, so a ref from useRef is enough to join them.
 * The second listing copies the draft under another id, which keeps the two apart in the prompt's
 * list.
 */
function Prompt() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="List a new space" onPress={() => sheet.current?.present()} />
      <IncompleteListing
        sheetRef={sheet}
        listings={[DRAFT, { ...DRAFT, id: '2', title: 'Fig Tree Court' }]}
      />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: presets[3] } });
