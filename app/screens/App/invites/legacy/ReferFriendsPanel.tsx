/*
 * Draws the top of the invites screen: a back button, the credit balance, the offer to friends and
 * the button that invites them. The balance and its loading state come in as props, while the
 * role, the refresh and the invite action come from the invites context. `Offer` reads the amounts
 * for itself and holds its texts back until they are known. Everything lies over a drawing of
 * water that is fixed to the panel's lower edge.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DotsLoader, horizontalSpacing, StrokeGlyphIcon, useAppNavigation } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';
import { useReferralMilestonesLoaded } from '@/domain/referrals/referralAmounts';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import Water from '@/screens/App/invites/drawings/swimmer-background.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { useOpenTerms } from '@/screens/App/invites/useOpenTerms';
import { writeDetails, writeHeadline } from './offerTexts';
import { PanelButton } from './PanelButton';
import { roleColor } from './roleColor';

/** The drawing's size, in which the ducks and the waves take the lowest part. */
const WATER = { width: 390, height: 900, scene: 172, maxScale: 1.2 };

/**
 * `credit_balance` may be missing both while loading and afterwards, so `loading` alone decides
 * whether the dots are shown.
 */
type Credits = { credit_balance?: number; loading: boolean };

export function ReferFriendsPanel(credits: Credits) {
  const { inviteFriends, isHostView } = useInvitesProvider();
  const { top } = useSafeAreaInsets();
  // A window 390 wide gives a scale of 1. At 780 the ratio is 2, but the cap makes it 1.2: the
  // drawing is then 1080 high and the padding that keeps the scene clear of the button is 206.4.
  const scale = Math.min(useWindowDimensions().width / WATER.width, WATER.maxScale);
  // This has to be a six-digit hex colour, because the button below appends `cc` to it as the
  // alpha, which is 80 percent.
  const backgroundColor = roleColor(isHostView);

  // A device without a top inset reports 0, and `||` then puts the usual spacing in its place.
  return (
    <View
      style={[
        styles.panel,
        {
          backgroundColor,
          paddingTop: top || horizontalSpacing.midLarge,
          paddingBottom: WATER.scene * scale,
        },
      ]}
    >
      <View aria-hidden style={[styles.water, { height: WATER.height * scale }]}>
        <Water width="100%" height="100%" />
      </View>
      <View style={styles.bar}>
        <BackButton />
        <Balance {...credits} />
      </View>
      <View style={styles.offer}>
        <Offer />
        <PanelButton
          text={isHostView ? 'Invite new guests' : 'Invite friends'}
          backgroundColor={`${backgroundColor}cc`}
          onPress={inviteFriends}
        />
      </View>
    </View>
  );
}

function BackButton() {
  const { goBack } = useAppNavigation();
  return (
    <Touchable aria-label="Go back" pressedOpacity={0.5} onPress={goBack} style={styles.back}>
      <StrokeGlyphIcon name="chevron-left" size={24} color={colors.white} />
    </Touchable>
  );
}

/**
 * The pill shows the balance and is also the button that refreshes it. It is disabled while
 * loading, so a press cannot start another refresh meanwhile.
 */
function Balance({ credit_balance, loading }: Credits) {
  const { refresh } = useInvitesProvider();
  // `== null` catches both null and undefined. A real balance of 0 goes through the formatter like
  // any other amount.
  const balance =
    credit_balance == null ? '$0.00' : Localization().formatCurrency(credit_balance, { showZeroCents: true });

  // While loading, a single space keeps the line of text in place and the dots are laid over the
  // pill, so its height does not jump.
  return (
    <View style={styles.credits}>
      <Text preset="subheadline-small" weight="semibold" color="white">
        Your credits
      </Text>
      <Touchable
        aria-label={loading ? 'Your credits' : `${balance}, refresh`}
        aria-busy={loading}
        disabled={loading}
        pressedOpacity={0.6}
        onPress={refresh}
        style={styles.pill}
      >
        <Text weight="bold" color="white">
          {loading ? ' ' : balance}
        </Text>
        {loading ? (
          <View style={styles.loader}>
            <DotsLoader size={5} dotCount={3} height={4} dotColor={colors.white} />
          </View>
        ) : (
          <StrokeGlyphIcon name="rotate-cw" size={16} color={colors.white} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * Hooks have to run in the same order on each render, so all of them stand above the early return.
 */
function Offer() {
  const { isHostView } = useInvitesProvider();
  const openTerms = useOpenTerms();
  const offer = useReferralOffer(isHostView);
  // An empty string when neither amount is known. That hides the line about the limited time too,
  // and leaves the general headline.
  const details = writeDetails(offer);

  // Nobody tells a visitor the amounts, so there is nothing to wait for.
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const isKnown = useReferralMilestonesLoaded();
  // The empty box takes up room for the texts, so that the button below it moves less when they
  // appear.
  if (isSignedIn && !isKnown) return <View style={styles.waiting} />;

  // `!!` turns the empty string into false, because React Native does not accept a bare string
  // outside a `Text`.
  return (
    <>
      {!!details && (
        <CentredText preset="caption" weight="bold" color="white">
          LIMITED TIME ONLY - OFFER EXPIRES SOON
        </CentredText>
      )}
      <CentredText role="heading" preset="title-1" color="white">
        {writeHeadline(offer)}
      </CentredText>
      {!!details && <CentredText color="white">{details}</CentredText>}
      <Touchable role="link" pressedOpacity={0.6} onPress={openTerms} style={styles.terms}>
        <Text weight="semibold" color="white" style={styles.underlined}>
          See Terms
        </Text>
      </Touchable>
    </>
  );
}

/**
 * `overflow: 'hidden'` crops the water, which is usually taller than the panel. Being anchored at
 * the bottom, it loses its upper part and keeps the scene.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  water: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  back: { width: 44, height: 44, marginLeft: -10, alignItems: 'center', justifyContent: 'center' },
  credits: { alignItems: 'flex-end', gap: presets[1], paddingTop: presets[2] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    minWidth: 96,
    minHeight: 44,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-45'],
  },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  offer: {
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
  },
  waiting: { height: 204 },
  terms: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
