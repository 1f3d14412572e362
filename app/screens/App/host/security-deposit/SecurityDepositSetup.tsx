/*
 * Shows a listing's deposit and opens the sheets that explain, change or remove it. The listing
 * comes from one query, and whether its minimum number of guests is above 0 decides which rows
 * appear and which path `setUp` takes. The sheets stay mounted beside the page and are opened
 * through refs, while the choices to pick from are loaded here and handed down. After a save the
 * query is fetched again or its cached result is rewritten, so the page follows without being
 * told. `close` serves the header's back button and several sheets, and relies on `isProceeding`
 * to tell going on from leaving.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Card, colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BACK_LABEL,
  Divider,
  LagunexSvg,
  LoadFailure,
  moderateScale,
  ScreenLayout,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { Localization } from '@/core/localization/Localization';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { useSecurityDepositConfiguration } from '@/domain/hosting/useSecurityDepositConfiguration';
import { SecurityDepositIntroSheet } from '@/domain/price-breakdown/deposit/SecurityDepositIntroSheet';
import { getMyListingSecurityDeposit } from './getMyListingSecurityDeposit';
import { mapSecurityDepositAmuntToTrack as toTrack } from './mapSecurityDepositAmuntToTrack';
import { SecurityDepositDisableSheet } from './SecurityDepositDisableSheet';
import { SecurityDepositDisclaimer } from './SecurityDepositDisclaimer';
import { SecurityDepositSetupSheet } from './SecurityDepositSetupSheet';

/**
 * Merges this screen's parameters into the app's route types, so that `navigate` and `useRoute`
 * are checked against them. The id may be text or a number, which is why it is converted before it
 * is queried or tracked.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SecurityDepositSetup: { listingId: string | number };
  }
}

/**
 * The key under which `sheetsStore` remembers that the introduction was shown.
 */
const INTRO = 'securityDepositSetup';

/** A listing's deposit: from how many guests on, how much, and the ways to change that. */
export function SecurityDepositSetup() {
  const { listingId } = useRoute<RouteProp<RootStackParamList, 'SecurityDepositSetup'>>().params;
  // An open screen that is handed another listing begins anew.
  return <ListingDeposit key={listingId} listingId={listingId} />;
}

/**
 * Everything that belongs to one listing: the refs, the exit flag and, inside the setup sheet, the
 * unsaved choices. The key given by the parent discards all of it when the id changes, so a choice
 * made for one listing cannot be saved to another.
 */
function ListingDeposit({ listingId }: RootStackParamList['SecurityDepositSetup']) {
  const isSecondGeneration = useOnboardingV2();
  const { data, loading, reload } = useFormQuery(getMyListingSecurityDeposit, {
    variables: { id: Number(listingId) },
  });
  // Loaded once here, because the setup sheet and both uses of the introduction need the same
  // minimum.
  const configuration = useSecurityDepositConfiguration();
  // Undefined while loading as well as when the server has no listing to give. The two are told
  // apart below by `loading`, which picks the skeleton or the failure message.
  const listing = data?.poolPublic ?? undefined;

  const intro = useRef<SheetHandle>(null);
  const explanation = useRef<SheetHandle>(null);
  const setup = useRef<SheetHandle>(null);
  const disabling = useRef<SheetHandle>(null);
  /** Set when the host goes on, so that the next closing is not tracked as an exit. */
  const isProceeding = useRef(false);

  const client = SegmentService.client;
  const id = Number(listingId);
  // Null and 0 both mean that there is no deposit, so `isActive` is false for either.
  const guests = listing?.security_deposit_min_guests ?? 0;
  const isActive = guests > 0;
  const { minGuests } = configuration.data;
  // The deposit as it is saved now, not what is being chosen in the sheet. 15000 cents are tracked
  // as "150", provided the tracking plan has that amount.
  const current = { depositAmount: toTrack(listing?.security_deposit_minor), guestMin: guests };

  // Tracks an exit unless the host is going on to the next sheet. The flag is cleared on each
  // call, so it suppresses one closing and the one after that counts again.
  function close() {
    if (listingId && !isProceeding.current)
      client?.hostPressedSetUpSecurityDepositExit({ listingId: id, hasActiveSecurityDesposit: isActive });
    isProceeding.current = false;
  }

  // Runs twice when the introduction is due. The first call, from the row, presents it and stops.
  // The second comes from the introduction's own button, finds it marked as shown, and goes on to
  // the setup sheet. A listing that already has a deposit skips the introduction.
  function setUp() {
    const { isSheetDismissed, pushFirstTimeSheet } = sheetsStore.getState();
    if (!isActive && !isSheetDismissed(INTRO)) {
      intro.current?.present();
      // Marked as soon as it is presented, not when it closes. Otherwise the introduction's button
      // would come back to this branch and never reach the setup sheet.
      pushFirstTimeSheet({ name: INTRO, isDismissed: true });
      return;
    }
    // Has to be set before the introduction is dismissed, since its closing calls `close`, which
    // would track an exit.
    isProceeding.current = true;
    if (!listingId) return;
    if (isActive)
      client?.hostPressedToEditSecurityDeposit({
        listingId: id,
        hasActiveSecurityDesposit: true,
        ...current,
      });
    else client?.hostPressedSetUpSecurityDeposit({ listingId: id });
    // Harmless when the introduction was skipped, and needed when this call came from its button,
    // so that the two sheets do not stay open together.
    intro.current?.dismiss();
    setup.current?.present();
  }

  // Opens the same explanation as the introduction, but in a second sheet without the button to go
  // on. Reading it does not mark the introduction as shown.
  function explain() {
    if (!listingId) return;
    client?.hostPressedSecurityDepositMoreInformation({ listingId: id });
    explanation.current?.present();
  }

  // Only asks for confirmation. The deposit is removed by the sheet that this opens, and the row
  // calling it is rendered only while there is a deposit.
  function remove() {
    client?.hostPressedRemoveSecurityDeposit({ listingId: id, ...current });
    disabling.current?.present();
  }

  return (
    <>
      <ScreenLayout
        headerPreset="largeBold"
        title="Security Deposit"
        right={
          <Touchable aria-label="How security deposit works" onPress={explain} style={styles.information}>
            <LagunexSvg icon="HelpCenter" width={24} height={24} color={colors['accent-500']} />
          </Touchable>
        }
        addHorizontalSpacing
        additionalOnLeftPress={close}
        {...(isSecondGeneration && {
          leftType: BACK_LABEL,
          leftPreset: 'secondary',
          titlePresetOverride: 'title-3',
        })}
        error={!listing && !loading}
        errorComponent={<LoadFailure message="We couldn’t load your security deposit." onRetry={reload} />}
      >
        <View style={styles.body}>
          {listing ? (
            <>
              {isActive && (
                <Card style={styles.facts}>
                  <Fact label="Minimum guest threshold">{pluralize('guest', guests, true)}</Fact>
                  <Divider />
                  <Fact label="Security deposit amount">
                    {Localization(listing.country_code).formatCurrency(
                      (listing.security_deposit_minor ?? 0) / 100,
                    )}
                  </Fact>
                </Card>
              )}
              <Touchable onPress={setUp} style={styles.row}>
                {isActive ? (
                  <Text weight="semibold">Edit security deposit set up</Text>
                ) : (
                  <Text color="secondary" style={styles.underlined}>
                    Set up a security deposit
                  </Text>
                )}
                <LagunexSvg icon="ChevronRight" />
              </Touchable>
              <Divider />
              {isActive && (
                <>
                  <Touchable onPress={remove} style={styles.row}>
                    <Text weight="semibold">Remove security deposit</Text>
                    <LagunexSvg icon="TrashCanV2" width={ICON} height={ICON} />
                  </Touchable>
                  <Divider />
                </>
              )}
            </>
          ) : (
            <DepositSkeleton />
          )}
          <View style={styles.note}>
            <SecurityDepositDisclaimer />
          </View>
        </View>
      </ScreenLayout>
      <SecurityDepositSetupSheet {...{ listing, configuration }} sheetRef={setup} onClose={close} />
      <SecurityDepositIntroSheet sheetRef={intro} threshold={minGuests} onClose={close} onSetup={setUp} />
      <SecurityDepositIntroSheet sheetRef={explanation} threshold={minGuests} onClose={close} hideCta />
      <SecurityDepositDisableSheet listingId={listingId} sheetRef={disabling} />
    </>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text color="secondary">{label}</Text>
    <Text preset="headline" weight="bold">
      {children}
    </Text>
  </View>
);

const ICON = moderateScale(20);

/**
 * One placeholder for each of the two rows that a listing with a deposit has. The widths double as
 * keys, so they must differ.
 */
const WIDTHS = ['60%', '50%'] as const;

/** A listing's deposit before it is known: its facts, and the ways to change them. */
const DepositSkeleton = () => (
  <View role="progressbar" aria-label="Loading your security deposit" style={styles.skeleton}>
    <SkeletonLoader height={moderateScale(116)} style={styles.cardSkeleton} />
    {WIDTHS.map((width) => (
      <View key={width} style={styles.rowSkeleton}>
        <SkeletonLoader width={width} height={20} style={styles.lineSkeleton} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: presets[1], paddingTop: presets[2], paddingBottom: presets[4] },
  information: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -10,
  },
  facts: { gap: presets[3], marginBottom: presets[3] },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  row: {
    minHeight: moderateScale(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
  },
  underlined: { textDecorationLine: 'underline' },
  note: { marginTop: presets[3] },
  skeleton: { gap: presets[1] },
  cardSkeleton: { marginBottom: presets[3], borderRadius: radius.lg },
  rowSkeleton: { minHeight: moderateScale(49), justifyContent: 'center' },
  lineSkeleton: { borderRadius: radius.sm },
});
