/*
 * Shows the guide one page at a time, with the banner and tips looked up by the viewer's role and
 * the current page. A page that has tips lists them, and a page without any shows the safety
 * sections for that role instead. The footer button either turns the page or, on the last one,
 * records in the reservation context that the guide was read and goes back. The sections share one
 * layout component, which stacks a heading, a text with an optional closing link, and any
 * children.
 */
import { useNavigation } from '@react-navigation/native';
import { Button, presets, Text } from 'korvane';
import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import {
  DoubleTapGuard,
  horizontalSpacing,
  ScreenLayout,
  type ScreenScrollHandle,
  type SheetHandle,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ReadGuide } from '@/domain/bookings/reservationGuide';
import { HostRulesSheet } from '@/domain/listings/rules/HostRulesSheet';
import { mayHaveWater } from '@/domain/listings/type-names/mayHaveWater';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { useReservationActions } from '@/screens/App/reservations/reservation-details/useReservationActions';
import { GuidePage, guidePages } from './guidePages';
import PaymentPicture from './pictures/payment-protection.svg';
import PeoplePicture from './pictures/people-protection.svg';
import PropertyPicture from './pictures/property-protection.svg';
import type { ReservationGuideParams } from './ReservationGuideParams';

/** The banners' own proportions. */
const RATIO = 230 / 390;

type Props = { route: { params: ReservationGuideParams } };

/** Three pages to read before a stay. */
export function ReservationGuide({ route }: Props) {
  const { isHost, reservation } = route.params;
  const { updateReadGuide } = useReservationContext();
  const navigation = useNavigation();
  // An attendee came by invitation and did not book. For them `makeChanges` is withheld from the
  // safety page, which also switches its wording.
  const { isAttendee } = usePostBookingInvite({ reservation });
  const { makeChanges } = useReservationActions(reservation);
  // The banner spans the window, and its height follows from this width: 390 wide gives 390 * 230
  // / 390 = 230 high.
  const { width } = useWindowDimensions();
  // The page is local state, so it is lost when the screen is closed, and a guide opened anew
  // begins at page one.
  const [page, setPage] = useState(GuidePage.One);
  const scroll = useRef<ScreenScrollHandle>(null);
  const rules = useRef<SheetHandle>(null);

  // Analytics takes the id as a number while the reservation carries a string: "7" becomes 7.
  const bookingId = Number.parseInt(reservation.id, 10);
  const isLast = page === GuidePage.Three;
  // Dry listings get a tip's `dryText` where it has one, and its ordinary text otherwise.
  const isDry = !mayHaveWater(reservation.poolPrivate.listingType.name);
  // For a host on page two this finds a banner but no tips, and the missing tips are what bring up
  // `HostProtection` below.
  const { Banner, tips } = guidePages[isHost ? 'host' : 'guest'][page];

  // Runs only on pages one and two, because the button calls `finish` on the last page. That keeps
  // `page + 1` within the enum.
  function turnPage() {
    const event = isHost ? 'hostPressedNextPageTrustAndSafety' : 'guestPressedNextPageTrustAndSafety';
    // Sent before the page changes, so it names the page just read. Without an analytics client
    // the event is skipped and the page still turns.
    SegmentService.client?.[event]({ bookingId, currentPageNumber: page });
    // The same scroll view stays mounted for all pages. Without this reset, the next page would
    // open as far down as the reader had scrolled on the last one.
    scroll.current?.scrollToPosition(0, 0, false);
    setPage(page + 1);
  }

  function finish() {
    const event = isHost ? 'hostPressedAwesomeThanksButton' : 'guestPressedAwesomeThanksButton';
    SegmentService.client?.[event]({ bookingId });
    // The context outlives this screen, so the card underneath can show its thanks once the guide
    // has closed.
    updateReadGuide(ReadGuide.ThanksForReading);
    navigation.goBack();
  }

  return (
    <>
      <ScreenLayout
        leftType="close"
        title={`${page} of ${GuidePage.Three}`}
        scrollViewRef={scroll}
        footer={
          <View style={styles.footer}>
            {/* A second tap must not turn the page that has just come up. */}
            <DoubleTapGuard key={page}>
              <Button size="xl" buttonStyle="capsule" fullWidth onPress={isLast ? finish : turnPage}>
                {isLast ? 'Awesome, thanks!' : 'Next'}
              </Button>
            </DoubleTapGuard>
          </View>
        }
      >
        <Banner aria-hidden width="100%" height={width * RATIO} />
        <View style={styles.sections}>
          {tips?.map(({ heading, text, dryText = text }) => (
            <GuideSection key={heading} heading={heading} text={isDry ? dryText : text} />
          ))}
          {!tips && isHost && <HostProtection />}
          {!tips && !isHost && (
            <GuestSafety
              onSeeRules={() => rules.current?.present()}
              onRequestChanges={isAttendee ? undefined : makeChanges}
            />
          )}
        </View>
      </ScreenLayout>
      <HostRulesSheet forwardRef={rules} pool={reservation.poolPrivate} />
    </>
  );
}

/**
 * The host's side of the page without tips. The second section has no heading, so its warning
 * reads as a continuation of the list above it.
 */
function HostProtection() {
  return (
    <>
      <GuideSection heading="Stay protected, stay on Lagunex">
        <Protections
          protections={[
            fromFraud,
            { protects: 'property', text: '$10,000 property damage insurance' },
            { protects: 'people', text: '$1,000,000 protection guarentee' },
          ]}
        />
      </GuideSection>
      <GuideSection
        text={`Your safety is our top priority, which is why we offer the above protections.

Never make changes to your reservation or receive payments outside the Lagunex app or website –– either will nullify these protections and may result in penalties.`}
      />
    </>
  );
}

type GuestSafetyProps = {
  /**
   * Opens the sheet with the host's rules, which the parent renders beside the layout and controls
   * through a ref.
   */
  onSeeRules(): void;
  /** Absent for who was invited: only who has booked can change the booking. */
  onRequestChanges?(): void;
};

/**
 * Whether `onRequestChanges` is given decides three things: the wording on checking out late, the
 * wording on extra guests, and whether the link to request changes appears. A booker reads "you
 * can always" followed by the link, while an invited friend is told to ask whoever booked. The
 * texts that lead into a link end with a space, since the link follows directly on the same line.
 */
function GuestSafety({ onSeeRules, onRequestChanges }: GuestSafetyProps) {
  return (
    <>
      <GuideSection
        heading="Safety first!"
        text="Designate an adult in your group to supervise your guests and their whereabouts at all times, especially children.  Also, don’t forget the sun tan lotion."
      />
      <GuideSection
        heading="Stay protected, stay on Lagunex"
        text={
          <>
            Stay protected and <Text weight="bold">never</Text> make changes to your reservation, send
            payments, or request amenities outside the Lagunex app and website.
          </>
        }
      >
        <Protections
          protections={[fromFraud, { protects: 'people', text: 'Accident protection for you and the host' }]}
        />
      </GuideSection>
      <GuideSection
        heading="Host rules"
        text="Make sure you check out the rules of the space in your reservation details. "
        link={{ text: 'See Host rules.', onPress: onSeeRules }}
      />
      <GuideSection
        heading="Check out on time"
        text={
          onRequestChanges
            ? 'If you need more time towards the end of your reservation, you can easily extend on the details page.'
            : 'If you need more time towards the end of your reservation, the friend who booked can easily extend it.'
        }
      />
      <GuideSection
        heading="Don’t bring extra guests "
        text={
          onRequestChanges
            ? 'If you need to change your guest amount, you can always '
            : 'If somebody else wants to come along, ask the friend who booked to add them first.'
        }
        link={onRequestChanges && { text: 'request changes to your reservation.', onPress: onRequestChanges }}
      />
    </>
  );
}

type GuideSectionProps = {
  heading?: string;
  /**
   * A node and not just a string, so that a single word can be set in bold.
   */
  text?: ReactNode;
  /** Ends the text, and leads on. */
  link?: { text: string; onPress(): void };
  /** Below the text. */
  children?: ReactNode;
};

/**
 * The link is nested inside the text so that it wraps with it as one paragraph. A `link` given
 * without `text` is therefore not shown. The double negation turns an empty string into false, as
 * React Native does not accept bare strings outside a `Text`.
 */
function GuideSection({ heading, text, link, children }: GuideSectionProps) {
  return (
    <View style={styles.section}>
      {!!heading && (
        <Text role="heading" preset="title-4">
          {heading}
        </Text>
      )}
      {!!text && (
        <Text color="secondary">
          {text}
          {link && (
            <Text role="link" weight="semibold" color="text-accent" onPress={link.onPress}>
              {link.text}
            </Text>
          )}
        </Text>
      )}
      {children}
    </View>
  );
}

/**
 * Width and height of each square picture beside a protection.
 */
const PICTURE = 40;
/**
 * The keys double as the allowed values of `protects`, so a new kind of protection needs its
 * picture here before it compiles.
 */
const PICTURES = { payment: PaymentPicture, people: PeoplePicture, property: PropertyPicture };

type Protection = { protects: keyof typeof PICTURES; text: string };

/**
 * Shared by the lists for hosts and for guests, so both read the same promise. `Protections` uses
 * the text as its React key, so no two entries of one list may have the same text.
 */
const fromFraud: Protection = {
  protects: 'payment',
  text: 'Payment protection from fraud and scams',
};

/** What only a booking within the app comes with. */
function Protections({ protections }: { protections: Protection[] }) {
  return (
    <View style={styles.rows}>
      {protections.map(({ protects, text }) => {
        // JSX takes a lowercase name for a built-in element, so the component looked up needs a
        // capitalized variable.
        const Picture: ComponentType<SvgProps> = PICTURES[protects];
        return (
          <View key={text} style={styles.row}>
            <Picture aria-hidden width={PICTURE} height={PICTURE} />
            <Text weight="semibold" color="text-accent" style={styles.text}>
              {text}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * In a row, the picture keeps its size and `text` takes the remaining width, so long wording wraps
 * beside the picture and does not run off the screen.
 */
const styles = StyleSheet.create({
  sections: { gap: presets[4], paddingTop: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[1] },
  rows: { gap: presets[3], paddingTop: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  text: { flex: 1 },
});
