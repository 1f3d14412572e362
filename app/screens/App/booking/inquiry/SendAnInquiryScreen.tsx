import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, StaticTextAreaInput } from '@/components';
import { writeDay } from '@/components/utils/time/writeTime';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { arenaForListingType } from '@/domain/listings/arenaForListingType';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { StepButton } from '@/screens/App/booking/StepButton';
import { ContactDetailsWarning } from './ContactDetailsWarning';
import { hasContactDetails } from './hasContactDetails';
import { InquiryListing } from './InquiryListing';
import { InquiryVisit } from './InquiryVisit';
import { useInquiryDrafts } from './inquiryDrafts';
import { useInquiryPrice } from './useInquiryPrice';
import { useSendInquiry } from './useSendInquiry';

type InquiryParams = BookingFlowParams & {
  /** The message is begun for the guest: before the season, they had better ask whether the space is open. */
  autoFillMessage?: boolean;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ContactHost: InquiryParams;
  }
}

const LONGEST_MESSAGE = 2000;

/** A question to the host, before any booking. */
export function SendAnInquiryScreen({ route: { params } }: ScreenProps<'ContactHost'>) {
  const listing = params.poolDetails ?? params.pool;
  if (!listing) return <MissingListing title="Message the host" />;
  return <Inquiry listing={listing} params={params} />;
}

function writeQuestion({ user, listingType }: BookedListing, day?: string) {
  const when = day ? `on ${writeDay(day, 'Thursday, July 4')}` : 'at the moment';
  return `Hi ${user.firstname}! Is your ${arenaForListingType(listingType.name)} open ${when}? We would love to visit.`;
}

function Inquiry({ listing, params }: { listing: BookedListing; params: InquiryParams }) {
  const { selectedDate, startTime, endTime } = params;
  const visit = { selectedDate, startTime, endTime, ...partyOf(params) };
  const draft = useInquiryDrafts(({ messages }) => messages[listing.id]);
  const keepDraft = useInquiryDrafts((state) => state.keep);
  const message = draft ?? (params.autoFillMessage ? writeQuestion(listing, selectedDate) : '');
  const price = useInquiryPrice(listing, visit);
  const { sendInquiry, isSending } = useSendInquiry({ listing, visit, price, message });

  return (
    <ScreenLayout
      title={`Message ${listing.user.firstname}`}
      headerPreset="largeBold"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.body }}
      loading={isSending}
      loadingTransparent
      footer={<StepButton text="Start conversation" disabled={!message.trim()} onPress={sendInquiry} />}
      testID="SendAnInquiryScreen"
    >
      <InquiryListing listing={listing} price={price} />
      <InquiryVisit listing={listing} visit={visit} />
      <View style={styles.message}>
        <Text role="heading" preset="headline">
          Your message
        </Text>
        <StaticTextAreaInput
          rules={{
            placeholder: 'Ask about the space, the neighborhood or your plans',
            characterLimit: LONGEST_MESSAGE,
          }}
          hideRemainingChars
          value={message}
          handleOnChange={(text) => keepDraft(listing.id, text)}
          extraProps={{ accessibilityLabel: 'Your message' }}
        />
        {hasContactDetails(message) && <ContactDetailsWarning />}
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  message: { gap: presets[2] },
});
