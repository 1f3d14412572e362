/*
 * Shows the page that asks a guest to invite the others: a picture, a body of text and a footer
 * with two buttons. The booking's reservation values name an experiment, which picks one of the
 * bodies from a table. Each body reads the referral credits itself and leaves out sentences whose
 * amounts are missing. They share one frame for title, subtitle and cards, and that frame and the
 * page both size the picture from the window's width, so the words keep clear of it.
 */
import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, ScreenLayout } from '@/components';
import {
  formatCredit,
  useReferralCredits,
  writeNewFriendCredits,
} from '@/domain/booking-invites/useReferralCredits';
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';
import InviteHero from '@/screens/App/findpool/booking-confirmation/assets/invite-hero.svg';
import { getStyles } from '@/screens/App/findpool/booking-confirmation/getStyles';
import { InfoCard, type InfoRow } from '@/screens/App/findpool/booking-confirmation/InfoCard';
import { ReferralTerms } from './ReferralTerms';
import { type ReservationValues, usePbiReservationValues } from './usePbiReservationValues';

type Props = {
  bookingId?: number;
  /** The viewer is the one who booked. Anybody else is in no experiment. */
  isPrime: boolean;
  /** How many guests are to be invited. */
  adultGuests: number;
  countryCode?: string | null;
  /** An invitation was sent: "Invite later" becomes "Done". */
  hasInvited?: boolean;
  onInviteFriends(): void;
  onSkip(): void;
};

/**
 * What the page hands to whichever body it picks. Control and ConfirmationTestThree take none of
 * it.
 */
type BodyProps = Pick<Props, 'adultGuests' | 'countryCode'> & { values: ReservationValues };

/**
 * Keyed by the experiment's name as the server sends it. Test2 and Test3 share one body. The
 * functions are declared further down, which works because function declarations are hoisted.
 */
const BODIES: Record<string, (props: BodyProps) => React.ReactNode> = {
  Control: ConfirmationControl,
  Test1: ConfirmationTestOne,
  Test2: ConfirmationTestThree,
  Test3: ConfirmationTestThree,
};

/** Asks the guest to invite the others, in the way that the booking's experiment tries out. */
export function PostBookingInviteExperiments({
  bookingId,
  isPrime,
  hasInvited = false,
  onInviteFriends,
  onSkip,
  ...party
}: Props) {
  // The layout is given no safe area edges, so the footer adds the bottom inset itself and the
  // picture's style receives the insets.
  const insets = useSafeAreaInsets();
  const { values } = usePbiReservationValues(bookingId);
  const hero = heroSize(useWindowDimensions().width);
  // The hooks above have to stay ahead of this return, or their order would change once the values
  // arrive.
  if (!values) return null;
  // A guest who did not book gets Control whatever the experiment: Test1 with isPrime false reads
  // "Confirm your guests". For the one who booked, a missing or unknown name finds no entry, Body
  // is undefined at run time in spite of its type, and the page shows without a body.
  const Body = BODIES[isPrime ? (values.booking_invites_experiment ?? '') : 'Control'];

  return (
    <ScreenLayout
      hideHeader
      backgroundColor="transparent"
      barStyle="dark-content"
      safeAreaProps={{ edges: [] }}
      keyboardAwareScrollViewProps={{ bounces: false }}
      footer={
        <View style={[styles.footer, { paddingBottom: insets.bottom + presets[2] }]}>
          <Button preset="fullWidthPrimary" text="Invite Friends" onPress={onInviteFriends} />
          <Button
            preset="fullWidthBare"
            text={hasInvited ? 'Done' : 'Invite later'}
            textStyle={styles.skip}
            onPress={onSkip}
          />
        </View>
      }
    >
      <InviteHero
        aria-hidden
        width={hero.width}
        height={hero.height}
        style={getStyles(insets).inviteFriendsImage}
      />
      {Body && <Body {...party} values={values} />}
    </ScreenLayout>
  );
}

/**
 * The part of the window's width that the picture takes.
 */
const SHARE = 0.42;
/**
 * Stops the growth on wide windows: 600 would give 252, and is held to 240.
 */
const WIDEST = 240;
/** The drawing's own proportions. */
const RATIO = 200 / 190;
/** The drawing is empty at its left edge, so words may reach into it. */
const OVERLAP = 0.3;

/** The picture in the corner, and the room that words beside it leave to it. */
function heroSize(windowWidth: number) {
  // At a window width of 390 this gives 164, then a height of 173 and a room of 115. The room is
  // less than the width because of the overlap.
  const width = Math.min(WIDEST, Math.round(windowWidth * SHARE));
  return { width, height: Math.round(width * RATIO), room: Math.round(width * (1 - OVERLAP)) };
}

function ConfirmationControl() {
  // Either amount may be missing, and each sentence below depends on its own.
  const { referred, referrer } = useReferralCredits();

  const rows: InfoRow[] = [
    { icon: 'BlueCalendarCheck', text: 'Access to reservation details and automated updates.' },
    { icon: 'Details', text: 'Information on how to access the space.' },
  ];
  // With neither amount there is no credit row at all. With both, the two sentences stand on
  // separate lines.
  if (referred || referrer) {
    const text = (
      <>
        {referred && (
          <Text preset="subheadline" weight="bold" color="text-accent">
            {referred} credit - Let them book next!
          </Text>
        )}
        {referred && referrer && '\n'}
        {referrer &&
          `You'll also receive a ${referrer} credit when they complete their ${writeCountedBooking()}.*`}
      </>
    );
    rows.push({ icon: 'Piggy', text });
  }

  // A missing amount makes the whole value falsy, so the filter below drops it and no "undefined"
  // gets into the text.
  const newUsers = referred && `New Lagunex users receive a ${referred} credit.`;
  const you = referrer && `You will receive a ${referrer} credit after their ${writeCountedBooking()}.`;
  // Credits of $10 and $20 give "New Lagunex users receive a $10 credit. You will receive a $20
  // credit after their" and then the counted booking. With neither, the result is empty, no star
  // is put before it, and just the link to the terms remains.
  const terms = [newUsers, you].filter((sentence) => !!sentence).join(' ');

  return (
    <InviteBody
      title={'Confirm your\nguests'}
      subtitle="Send invites and share coverage and benefits with the adult guests who join your reservation."
    >
      <InfoCard header="Confirmed guests also enjoy:" weight="semibold" rows={rows} isRuled />
      <ReferralTerms text={terms && `*${terms}`} />
    </InviteBody>
  );
}

type ConfirmationTestOneProps = {
  /** How many guests are to be invited. */
  adultGuests: number;
  /**
   * Narrowed to the cap, the one reservation value that this body reads.
   */
  values: Pick<ReservationValues, 'booking_invites_exp_cap_amount'>;
  countryCode?: string | null;
};

/** Promises a credit for a party that is complete. */
function ConfirmationTestOne({ adultGuests, values, countryCode }: ConfirmationTestOneProps) {
  const { referred } = useReferralCredits();
  // Without a cap the title shrinks to "Add your guests" and the subtitle goes, so that no amount
  // is promised. The country code decides how the currency is written, as in "CAD $25" for CA.
  const cap = formatCredit(values.booking_invites_exp_cap_amount, countryCode);
  // The number is named from three guests up: five give "all 5 of your adult guests", two give
  // "all of your adult guests". The trailing space belongs to the number, so leaving it out leaves
  // no double space.
  const count = adultGuests > 2 ? `${adultGuests} ` : '';

  const rows: InfoRow[] = [
    { icon: 'SmallNote', text: 'Access to reservation details and updates.' },
    { icon: 'LocationTick', text: 'Information on how to access the space.' },
  ];
  // The star in this row points to the terms under the card, which depend on the same amount.
  if (referred) {
    const text = `For new Lagunex users, a ${referred} credit when they join the reservation.*`;
    rows.push({ icon: 'DollarCircle', text });
  }

  return (
    <InviteBody
      title={cap ? `Add your guests and earn ${cap}` : 'Add your guests'}
      subtitle={
        cap && `Earn ${cap} in Lagunex credit when all ${count}of your adult guests join your reservation.`
      }
    >
      <InfoCard header="Your guests will also get:" rows={rows} />
      <View style={{ marginTop: presets[3] }}>
        <ReferralTerms text={referred && `*New Lagunex users receive a ${referred} credit.`} />
      </View>
    </InviteBody>
  );
}

/**
 * Holds no amounts, so one list outside the component serves every render.
 */
const forGuests: InfoRow[] = [
  { icon: 'SmallNote', text: 'Access to reservation details and updates.' },
  { icon: 'LocationTick', text: 'Information on how to access the space.' },
  { icon: 'DollarCircle', text: 'Ability to rate and review the booking.' },
];

/**
 * The body of both Test2 and Test3. Its card about earnings speaks of the friend's credit and the
 * guest's own in one text, so it needs both amounts and is left out if either is missing.
 */
function ConfirmationTestThree() {
  const credits = useReferralCredits();

  return (
    <InviteBody
      title="Invite your guests"
      subtitle="To finalize your reservation, invite your 18+ adult guests to join"
    >
      <InfoCard header="After joining the reservation, your guests will get:" rows={forGuests} />
      {credits.referred && credits.referrer && (
        <InfoCard
          header="You’ll also earn credits"
          rows={[{ icon: 'PiggyBank', text: writeNewFriendCredits(credits) }]}
        />
      )}
      <ReferralTerms />
    </InviteBody>
  );
}

type InviteBodyProps = { title: string; subtitle?: string; children: ReactNode };

/** The words beside the picture, and below it what the others get. */
function InviteBody({ title, subtitle, children }: InviteBodyProps) {
  const shared = getStyles(useSafeAreaInsets());
  // The same calculation as for the picture itself. Were the two to differ, the heading could run
  // into the drawing or stand too far from it.
  const hero = heroSize(useWindowDimensions().width);

  return (
    <View style={shared.inviteFriendsContainer}>
      <View style={{ minHeight: hero.height - presets[6], marginRight: hero.room }}>
        <Text preset="subheadline-small" weight="bold" style={shared.inviteFriendsLastStep}>
          LAST STEP
        </Text>
        <Text role="heading" preset="title-1" weight="extrabold" style={shared.inviteFriendsTitle}>
          {title}
        </Text>
      </View>
      {!!subtitle && (
        <Text color="secondary" style={shared.inviteFriendsSubtitle}>
          {subtitle}
        </Text>
      )}
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  cards: { gap: presets[3], paddingVertical: presets[3] },
  skip: { color: colors['text-secondary'] },
});
