/*
 * Lists the passes a guest holds, active or expired, and loads them again when they may have
 * changed. The chosen segment picks the period for `useGuestPasses`, which queries it, keeps the
 * last list per guest and period, and gives back passes, a failure, or neither while loading. The
 * screen turns that into cards, a notice or a skeleton. A return to the screen, a reconnect, a
 * purchase and a cancelled pass can each lead to a new load. A card opens the sheet for an unpaid
 * pass through state held by the screen.
 */
import { colors, presets, shadows, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  AnimatedSwitch,
  GenericWave,
  horizontalSpacing,
  LagunexSvg,
  ListNotice,
  moderateScale,
  ScreenLayout,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { ZENDESK_GUEST_PASSES_LINK } from '@/core/constants';
import { ActiveOrExpired } from '@/core/enums/passes';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import { GetHelp } from '@/domain/passes/GetHelp';
import { isReplaced } from '@/domain/passes/guest-pass/passStates';
import { guestPassesOldQuery } from '@/domain/passes/guestPassDocuments';
import { LearnAboutPasses } from '@/domain/passes/LearnAboutPasses';
import type { GuestPass } from '@/domain/passes/passFragments';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { isPaying } from '@/domain/payments/paymentLock';
import { ManageMembershipSheet } from '@/screens/App/passes/for-you/ManageMembershipSheet';
import { tellOfPass } from '@/screens/App/passes/tellOfPass';
import { GuestPassCard } from './GuestPassCard';

/**
 * Merges the route into the shared `RootRoutes`, so that 'ManagePasses' is a known name with typed
 * params for `ScreenProps` below.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePasses:
      | {
          /** The guest has just bought a pass, and is greeted. */
          afterPurchase?: boolean;
          purchasedPassName?: string;
          /** As text, if the season cuts its month short. */
          purchasedPassLastDay?: string;
        }
      | undefined;
  }
}

const SEGMENTS = ['Active', 'Expired'] as const;
type Segment = (typeof SEGMENTS)[number];
/** Up to so many passes are shown with all their terms. */
const FEW = 2;
/**
 * Keeps the words on the switch apart from the values of the query. A new segment needs an entry
 * here, or the lookup by `segment` no longer type-checks.
 */
const PERIODS = { Active: ActiveOrExpired.ACTIVE, Expired: ActiveOrExpired.EXPIRED } as const;

/** The passes that the guest has bought. */
export function ManagePassesScreen({ navigation, route }: ScreenProps<'ManagePasses'>) {
  const client = useApolloClient();
  // The head is padded by `midLarge` on both sides, so the switch gets the window's width less
  // twice that: with a padding of 20, a window of 390 would leave it 350.
  const { width } = useWindowDimensions();
  const [segment, setSegment] = useState<Segment>('Active');
  const { passes, hasFailed, isReplaced, retry } = useGuestPasses(PERIODS[segment]);
  // Opened without params, the screen takes `afterPurchase` as false and greets nobody.
  const { afterPurchase = false, purchasedPassName, purchasedPassLastDay } = route.params ?? {};

  // Undefined `passes` are still loading and must not count as none, so it takes a list of length
  // 0 to give a notice. On Expired it reads "You don't have any expired passes".
  const notice =
    !hasFailed && passes?.length === 0 ? `You don't have any ${segment.toLowerCase()} passes` : undefined;

  // Wrapped in an object so that a second press on the same card sets a new value. With the bare
  // pass React would see no change, the effect would not run, and a dismissed sheet would stay
  // closed.
  const [unpaid, setUnpaid] = useState<{ guestPass: GuestPass }>();
  const unpaidSheet = useRef<SheetHandle>(null);
  // The sheet is mounted once `unpaid` is set, so on the first press its ref is still empty inside
  // the handler. The effect runs after that render, when there is a sheet to present.
  useEffect(() => {
    if (unpaid) unpaidSheet.current?.present();
  }, [unpaid]);

  // An effect event reads the latest params and `retry` without making them dependencies of the
  // effect below, which would otherwise run again whenever they change.
  const greet = useEffectEvent(() => {
    setSegment('Active');
    tellOfPass(purchasedPassName, purchasedPassLastDay);
    // Turns `afterPurchase` back to false. If it stayed true, a second purchase leading here would
    // not change the effect's dependency and would go without a greeting.
    navigation.setParams({
      afterPurchase: false,
      purchasedPassName: undefined,
      purchasedPassLastDay: undefined,
    });
    // The screen may have been open before the purchase.
    retry();
  });
  useEffect(() => {
    if (afterPurchase) greet();
  }, [afterPurchase]);

  // Failure, notice and wave exclude one another. `passes?.length !== 0` also holds for undefined,
  // which is how the skeleton comes to be drawn. Folding goes by the length of the shown list: 2
  // passes stay open, 3 are folded.
  return (
    <ScreenLayout right={<GetHelp isHost={false} />} safeAreaProps={underBottomBar}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Text role="heading" preset="title-2" weight="extrabold" style={styles.words}>
            Manage Passes
          </Text>
          <LagunexSvg icon="PassesColored" width={38} height={33} />
        </View>
        <AnimatedSwitch<Segment>
          accessibilityLabel="Passes to show"
          values={SEGMENTS}
          active={segment}
          width={width - 2 * horizontalSpacing.midLarge}
          height={50}
          onChange={setSegment}
        />
      </View>

      {hasFailed && (
        <View style={styles.failure}>
          <ListNotice
            picture="ErrorNetwork"
            title="We couldn’t load your passes"
            action="Try again"
            onPress={retry}
          />
        </View>
      )}
      {notice && <ListNotice picture="PassesColoredUpdated" title={notice} />}
      {!hasFailed && passes?.length !== 0 && (
        <GenericWave fillColor={colors['accent-100']} childrenStyle={styles.cards}>
          {passes ? (
            passes.map((guestPass) => (
              <GuestPassCard
                key={guestPass.id}
                guestPass={guestPass}
                isReplaced={isReplaced(guestPass)}
                isFolded={passes.length > FEW}
                onManageUnpaid={() => setUnpaid({ guestPass })}
                onCancelCompleted={() => void refetchPasses(client)}
              />
            ))
          ) : (
            <View role="progressbar" aria-label="Loading your passes">
              <GuestPassCardLoading />
            </View>
          )}
        </GenericWave>
      )}

      {!!passes && (
        <LearnAboutPasses
          text="See how Passes work"
          onPress={() => navigation.navigate('WebViewComponent', { url: ZENDESK_GUEST_PASSES_LINK })}
        />
      )}
      {/* Not in a card: once cancelled, the pass leaves the list before the sheet has told so. */}
      {unpaid && <ManageMembershipSheet sheetRef={unpaidSheet} guestPass={unpaid.guestPass} />}
    </ScreenLayout>
  );
}

/** The signed-in guest's passes. What was listed stays there while it loads anew, with the sheets in it. */
function useGuestPasses(activeOrExpired: ActiveOrExpired) {
  const userId = useUserStore((state) => state.user?.id);
  const { data, error, reload } = useQuery(guestPassesOldQuery, {
    variables: { activeOrExpired },
    // Every time: a pass that ends moves from one list to the other.
    fetchPolicy: 'cache-and-network',
    skip: !userId,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });

  // The key carries the guest as well as the period, as in "7 ACTIVE", so after a change of
  // account the lists of the previous guest are not found.
  const listOf = (period: ActiveOrExpired) => `${userId} ${period}`;
  const list = listOf(activeOrExpired);
  const [lists, setLists] = useState<Record<string, readonly GuestPass[] | undefined>>({});
  // Sets state during render, which React answers by rendering again at once. The identity check
  // ends this: by then the kept list is the very array in `data`, so nothing more is set. Without
  // the check it would loop.
  if (data && lists[list] !== data.guestPasses) setLists({ ...lists, [list]: data.guestPasses });
  const passes = data?.guestPasses ?? lists[list];
  // An error counts as a failure only when there is nothing to show. If a reload fails over a kept
  // list, the cards stay.
  const hasFailed = !passes && !!error;

  // Back from a booking. What is being paid stands over a card, and renews the passes itself.
  useOnReturn(() => userId && !isPaying() && reload());
  // Lets the effect below subscribe once, with no dependencies, and still call the current
  // `reload` rather than the one from the first render.
  const refresh = useEffectEvent(reload);
  useEffect(() => onReconnect(() => refresh()), []);

  // Signed out, the query is skipped and brings no data, so an empty list stands in; otherwise the
  // skeleton would never end. `isReplaced` compares with the Active list even while Expired is
  // shown, and gets undefined until that list has been loaded.
  return {
    /** Undefined until they have come. */
    passes: userId ? passes : NO_PASSES,
    hasFailed,
    /** Whether the guest holds another one for the same listing, so that this one needs no renewal. */
    isReplaced: (guestPass: GuestPass) => isReplaced(guestPass, lists[listOf('ACTIVE')]),
    retry: reload,
  };
}

const NO_PASSES: readonly GuestPass[] = [];

/** In the shape of a `GuestPassCard`. */
const GuestPassCardLoading = () => (
  <View aria-hidden style={styles.card}>
    <View style={styles.cardRow}>
      <SkeletonLoader width={moderateScale(110)} height={moderateScale(75)} style={styles.bar} />
      <View style={styles.cardWords}>
        <SkeletonLoader width="50%" height={14} style={styles.bar} />
        <SkeletonLoader width="90%" height={18} style={styles.bar} />
      </View>
    </View>
    <SkeletonLoader width="60%" height={18} style={styles.bar} />
    <SkeletonLoader width="80%" height={14} style={styles.bar} />
    <SkeletonLoader width="70%" height={14} style={styles.bar} />
    <SkeletonLoader height={52} style={styles.buttonBar} />
  </View>
);

/**
 * The styles from `card` to `buttonBar` belong to the skeleton, not to the screen's own layout.
 */
const styles = StyleSheet.create({
  head: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[2],
    paddingBottom: presets[4],
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  cards: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  failure: { paddingHorizontal: horizontalSpacing.midLarge },
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(14),
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  cardRow: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  cardWords: { flex: 1, gap: presets[2] },
  bar: { borderRadius: 8 },
  buttonBar: { borderRadius: 26 },
});
