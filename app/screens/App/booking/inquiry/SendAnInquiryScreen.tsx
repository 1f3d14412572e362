/*
 * Lets a guest write to a host before any booking, with the space, its price and the planned visit
 * above the message box. The route's params hold the visit and the drafts store holds the text, so
 * the screen has no state of its own. The steps that edit the day and the party are handed the
 * visit along with this route's name. What they give back arrives as new params, from which the
 * price and the rows are worked out again. Sending goes through useSendInquiry, which gets the
 * same listing, visit, price and message that the guest sees.
 */
import { Card, colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import {
  EditTab,
  LagunexSvg,
  type LagunexSvgProps,
  ResponsiveImage,
  ScreenLayout,
  StaticTextAreaInput,
  useAppNavigation,
} from '@/components';
import { findCover } from '@/components/image/findCover';
import { getGuestsText } from '@/components/utils/text/getGuestsText';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { StepButton } from '@/screens/App/booking/StepButton';
import { hasContactDetails } from './hasContactDetails';
import { useInquiryDrafts } from './inquiryDrafts';
import { type InquiryPrice, useInquiryPrice } from './useInquiryPrice';
import { useSendInquiry } from './useSendInquiry';

type InquiryParams = BookingFlowParams & {
  /** Begins the message with the question whether the space is open, which it may not be before the season. */
  autoFillMessage?: boolean;
};

/**
 * Adds the route to the app's shared list, so that ScreenProps and navigate know its params by the
 * name ContactHost.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ContactHost: InquiryParams;
  }
}

const LONGEST_MESSAGE = 2000;

/** A question to the host, before any booking. */
export function SendAnInquiryScreen({ route: { params } }: ScreenProps<'ContactHost'>) {
  // The listing may come under either name, depending on where the guest comes from; poolDetails
  // wins if both are there.
  const listing = params.poolDetails ?? params.pool;
  if (!listing) return <MissingListing title="Message the host" />;
  return <Inquiry listing={listing} params={params} />;
}

/**
 * Kept apart from the screen because its hooks need a listing: the screen can return early without
 * one, and no hook is skipped between renders.
 */
function Inquiry({ listing, params }: { listing: BookedListing; params: InquiryParams }) {
  const { selectedDate, startTime, endTime, flexibleDuration } = params;
  // Picks out the visit alone, so other params such as the listing do not travel on with it. Guest
  // counts go through partyOf, which fills in those that the params lack.
  const visit = { selectedDate, startTime, endTime, flexibleDuration, ...partyOf(params) };
  // Selects the draft of this listing alone, so typing to one host does not touch the text for
  // another.
  const draft = useInquiryDrafts(({ messages }) => messages[listing.id]);
  const keepDraft = useInquiryDrafts((state) => state.keep);
  // Only a missing draft brings up the prepared question. An emptied box leaves an empty string as
  // the draft, which ?? lets stand, so the question does not return while the guest is deleting
  // it. Blanks alone keep the button disabled.
  const message = draft ?? (params.autoFillMessage ? writeQuestion(listing, selectedDate) : '');
  // The price depends on the visit, so a changed day or party changes it; it also tells which pass
  // applies.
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
      <InquiryVisit listing={listing} visit={visit} guestPass={price.guestPass} />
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

/**
 * For Daniel's pool and 2031-07-09 it asks "Is your pool open on Wednesday, July 9?", and without
 * a day "open at the moment?".
 */
function writeQuestion({ user, listingType }: BookedListing, day?: string) {
  // The second argument is a sample that names the format, not a day.
  const when = day ? `on ${writeDay(day, 'Thursday, July 4')}` : 'at the moment';
  return `Hi ${user.firstname}! Is your ${arenaForListingType(listingType.name)} open ${when}? We would love to visit.`;
}

type InquiryListingProps = { listing: BookedListing; price: InquiryPrice };

/** The space that the guest asks about, and what it costs. */
function InquiryListing({ listing, price: { unitPrice, subtotal } }: InquiryListingProps) {
  // Amounts are written in the currency of the space's country. Below they are compared with
  // undefined and not tested for truth, so that a visit covered by a pass still reads "$0 for your
  // visit".
  const { formatCurrency } = Localization(listing.country_code);
  const write = (amount: number) => formatRoundedDisplayCurrency(formatCurrency, amount);
  // Without a price or a suffix the amount stands alone.
  const unit = pricingSchemeUtils.timeUnitSuffix(listing.currentPoolPrice?.pricing_scheme) ?? '';
  const cover = findCover(listing.images);

  return (
    <View style={styles.listing}>
      {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
      <View style={styles.words}>
        <Text role="heading" weight="bold" numberOfLines={2}>
          {listing.title}
        </Text>
        {unitPrice !== undefined && <PriceItem icon="PriceTag">{`${write(unitPrice)}${unit}`}</PriceItem>}
        {subtotal !== undefined && (
          <PriceItem icon="ClockOutlined">{`${write(subtotal)} for your visit`}</PriceItem>
        )}
      </View>
    </View>
  );
}

/**
 * The child is typed as one string, so callers join the amount and its words in a template.
 */
const PriceItem = ({ icon, children }: { icon: LagunexSvgProps['icon']; children: string }) => (
  <View style={styles.price}>
    <LagunexSvg icon={icon} width={18} height={18} color={colors['accent-500']} />
    <Text preset="subheadline" color="secondary" style={styles.words}>
      {children}
    </Text>
  </View>
);

type InquiryVisitProps = { listing: BookedListing; visit: BookingConfig } & Pick<InquiryPrice, 'guestPass'>;

/**
 * When the guest thinks of coming, and with whom. The steps of a booking serve to change it, each on top of the message:
 * one that lies beneath it is of a booking.
 */
function InquiryVisit({ listing, visit, guestPass }: InquiryVisitProps) {
  const navigation = useAppNavigation();
  const { selectedDate, startTime, endTime } = visit;
  // The listing goes along under both names, as the steps and this screen may look for either. The
  // pass comes from the price, so that a step knows what the visit is reckoned with.
  const space = { pool: listing, poolDetails: listing, guestPass };
  // The fromScreen value must match this route's name, since handBack pops to it. It merges the
  // new values into the params, so those that a step does not return, such as autoFillMessage,
  // stay.
  const edit = { ...visit, ...space, fromScreen: 'ContactHost', isEdit: true };
  // Hours are optional even with a day, and the row then reads "Any time".
  const times = startTime && endTime ? writeTimeSpan(startTime, endTime) : 'Any time';

  return (
    <Card style={styles.card}>
      <EditTab
        noBorder
        title={selectedDate ? writeDay(selectedDate, 'Thursday, July 4') : 'Date and time'}
        ctaTitle={selectedDate ? 'Edit' : 'Add'}
        subtitle={selectedDate ? times : 'Optional'}
        onPress={() => navigation.navigate('SelectDateTimeScreen', edit)}
      />
      <EditTab
        title="Guests"
        ctaTitle="Edit"
        subtitle={getGuestsText(visit)}
        onPress={() => navigation.navigate('SelectGuestsScreen', edit)}
      />
    </Card>
  );
}

/** Only a warning: the message can still be sent. */
const ContactDetailsWarning = () => (
  <View accessible role="alert" aria-live="polite" style={styles.warning}>
    <LagunexSvg icon="ErrorCircled" width={20} height={20} color={colors['yellow-800']} />
    <Text preset="subheadline" style={styles.warningText}>
      This looks like contact details. Keep messages and payments on Lagunex, where we can help if something
      goes wrong.
    </Text>
  </View>
);

/**
 * The flexible words take the width beside a picture or an icon, so long titles and warnings wrap
 * inside the row.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4] },
  message: { gap: presets[2] },
  listing: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: { width: 110, height: 95, borderRadius: radius.sm, overflow: 'hidden' },
  words: { flex: 1, gap: presets[1] },
  price: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  card: { paddingVertical: 0 },
  warning: {
    flexDirection: 'row',
    gap: presets[2],
    padding: 12,
    borderWidth: 1,
    borderColor: colors['yellow-500'],
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  warningText: { flex: 1 },
});
