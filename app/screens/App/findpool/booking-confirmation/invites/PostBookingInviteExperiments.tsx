import { colors, presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, ScreenLayout } from '@/components';
import InviteHero from '@/screens/App/findpool/booking-confirmation/assets/invite-hero.svg';
import { getStyles } from '@/screens/App/findpool/booking-confirmation/getStyles';
import { ConfirmationControl } from './ConfirmationControl';
import { ConfirmationTestOne } from './ConfirmationTestOne';
import { ConfirmationTestThree } from './ConfirmationTestThree';
import { heroSize } from './heroSize';
import { type ReservationValues, usePbiReservationValues } from './usePbiReservationValues';

type Props = {
  bookingId?: number;
  /** The viewer is the one who booked. Anybody else is in no experiment. */
  isPrime: boolean;
  /** Those who are to be invited. */
  adultGuests: number;
  countryCode?: string | null;
  /** The guest has sent an invitation, and is through when they say so. */
  hasInvited?: boolean;
  onInviteFriends(): void;
  onSkip(): void;
};

type BodyProps = Pick<Props, 'adultGuests' | 'countryCode'> & { values: ReservationValues };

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
  const insets = useSafeAreaInsets();
  const { values } = usePbiReservationValues(bookingId);
  const hero = heroSize(useWindowDimensions().width);
  if (!values) return null;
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

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  skip: { color: colors['text-secondary'] },
});
