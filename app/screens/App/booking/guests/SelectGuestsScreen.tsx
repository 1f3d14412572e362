import { Card, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import {
  type GuestCounts,
  GuestsSelector,
  type GuestsSelectorHandle,
} from '@/domain/bookings/guests/GuestsSelector';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { readGuestRules } from '@/domain/bookings/guests/readGuestRules';
import { BookingMembershipCard } from '@/domain/passes/BookingMembershipCard';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { GuestsFooter } from './GuestsFooter';
import { describeRoom } from './listPartyTerms';
import { PartyTerms } from './PartyTerms';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectGuestsScreen: BookingFlowParams;
  }
}

const TITLE = "Who's coming?";

/** The party, between the time and the extras of a booking. */
export function SelectGuestsScreen({ route: { params } }: ScreenProps<'SelectGuestsScreen'>) {
  const listing = params.pool ?? params.poolDetails ?? params.listing;
  const selector = useRef<GuestsSelectorHandle>(null);
  const received = partyOf(params);
  // A later step can change the party, which this one then shows.
  const version = Object.values(received).join();
  const [changed, setChanged] = useState<{ version: string; counts: GuestCounts }>();
  const counts = changed?.version === version ? changed.counts : received;

  if (!listing) return <MissingListing title={TITLE} />;
  const { guestPass, startTime, endTime } = params;
  return (
    <ScreenLayout
      title={TITLE}
      subtitle={describeRoom(listing)}
      headerPreset="largeBold"
      addHorizontalSpacing
      footer={
        <GuestsFooter
          listing={listing}
          params={params}
          counts={counts}
          settle={() => selector.current?.settle() ?? counts}
        />
      }
      testID="SelectGuestsScreen"
    >
      <View style={styles.body}>
        {guestPass && (
          <BookingMembershipCard
            fullWidth
            screen="guests"
            guestPass={guestPass}
            bookingConfig={{ startTime, endTime }}
          />
        )}
        <Card>
          <GuestsSelector
            key={version}
            ref={selector}
            allowKeyboardInput
            bookingConfig={counts}
            {...readGuestRules(listing)}
            subtitles={{ infants: 'Count as guests' }}
            onChange={(next) => setChanged({ version, counts: next })}
          />
        </Card>
        <PartyTerms listing={listing} isPartnership={params.isPartnershipListing} hasPass={!!guestPass} />
      </View>
      <FooterRoom />
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4] },
});
