/*
 * Lets a host launch the first passes of a listing. The listing's bundles are loaded first: if
 * there are some, the screen is replaced by the one that manages them, otherwise the tiers can be
 * ticked and launched. A launch goes from the tier choice through `useEditorSave` to `saveTiers`,
 * and a successful one opens the sheet with the good news, whose button leads back. A space priced
 * by the day gets a notice in place of the editor.
 */
import { colors, Touchable } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, ScreenLayout, type SheetHandle } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenProps } from '@/core/navigation/routes';
import { showError } from '@/core/toast/showError';
import { IntroducingMembershipsSheet } from '@/domain/hosting/introducing-memberships/IntroducingMembershipsSheet';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { BUNDLE_HOURS } from '@/domain/passes/host/hourBundles';
import { NoPassesByTheDay } from '@/domain/passes/host/NoPassesByTheDay';
import { OtherPasses } from '@/domain/passes/host/OtherPasses';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { ActivatingMembershipOverlay } from './ActivatingMembershipOverlay';
import { MembershipActivatedSheet } from './MembershipActivatedSheet';
import { MembershipRules } from './MembershipRules';
import { MembershipScreenDescription } from './MembershipScreenDescription';
import { MembershipsSkeleton } from './MembershipsSkeleton';
import { MembershipDiscounts } from './tiers/MembershipDiscounts';
import { DEFAULT_MEMBERSHIP_DISCOUNTS, toTierEntries } from './tiers/tierDiscounts';
import { useTierChoice } from './tiers/useTierChoice';
import { useHourBundles } from './useHourBundles';
import { useSaveTiers } from './useSaveTiers';

/**
 * Adds the route to the shared list of routes, from which `ScreenProps` below takes the type of
 * its params.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipSetup: { listingID: number };
  }
}

type Props = ScreenProps<'MembershipSetup'>;

const TITLE = 'Set up Passes';

/**
 * The key mounts the set-up afresh for another listing, so that neither the ticked tiers nor
 * `hasPasses` carry over from the previous one.
 */
export const MembershipSetupScreen = (props: Props) => (
  <Setup key={props.route.params.listingID} {...props} />
);

/** Sets up a listing's first passes. Whoever has some is led on to manage them. */
function Setup({ navigation, route }: Props) {
  const { listingID } = route.params;
  const { bundles, failure } = useHourBundles(listingID);
  // Only as the screen opens: once passes are launched, the good news stands here.
  const [hasPasses, setHasPasses] = useState<boolean>();
  // Set while rendering, which React allows as long as a condition stops it: after the first
  // answer `hasPasses` is no longer undefined. With no bundles it becomes false, and stays so when
  // the launch adds some.
  if (hasPasses === undefined && bundles) setHasPasses(bundles.length > 0);
  // Replaces this screen, since going back to it from the management would only lead there again.
  // As an effect event it reads the current props without making the effect below depend on them.
  const manageInstead = useEffectEvent(() => navigation.replace('MembershipManagement', { listingID }));
  useEffect(() => {
    if (hasPasses) manageInstead();
  }, [hasPasses]);

  const { pricingScheme, pricingLoading } = usePricingDetails({
    listingId: String(listingID),
    forHost: true,
  });

  const introduction = useRef<SheetHandle>(null);
  const goodNews = useRef<SheetHandle>(null);
  const choice = useTierChoice({
    initialHours: BUNDLE_HOURS,
    initialDiscounts: DEFAULT_MEMBERSHIP_DISCOUNTS,
  });
  const saveTiers = useSaveTiers(listingID, 'Error saving Passes');

  const [launch, isLaunching] = useEditorSave({
    listingId: listingID,
    async save() {
      // Stops here with nothing sent. Returning false also keeps the good news from being shown.
      if (choice.selected.length === 0) {
        showError('Please select at least one Pass discount');
        return false;
      }
      return !!(await saveTiers({ tiers: toTierEntries(choice.discounts, choice.selected) }));
    },
    // Success doesn't leave the screen yet. It opens the sheet, and `leave` below goes back once
    // the host confirms.
    leave: () => goodNews.current?.present(),
  });

  function leave() {
    goodNews.current?.dismiss();
    navigation.goBack();
  }

  // Compares with false, as undefined means that the bundles are still unknown, and true that the
  // management is about to take over.
  if (pricingSchemeUtils.isDailyPricing(pricingScheme) && hasPasses === false)
    return (
      <ScreenLayout headerPreset="largeBold" title={TITLE} preset="fixed" addHorizontalSpacing>
        <OtherPasses listingId={listingID} family="bundles" />
        <NoPassesByTheDay listingId={listingID} />
      </ScreenLayout>
    );

  // The skeleton stays while `hasPasses` is undefined or true, so the editor doesn't flash up
  // before the management replaces it. A price that is merely being refreshed hides nothing, and a
  // failure ends the loading so that it can be shown. The overlay and both sheets stand outside
  // the view that is put out of reach during a launch.
  return (
    <View style={styles.screen}>
      <View {...outOfReach(isLaunching)} style={styles.screen}>
        <FirstEditorFrame
          title={TITLE}
          subtitle={<MembershipScreenDescription />}
          besideTitle={
            <Touchable
              aria-label="About passes"
              drawnHeight={ICON}
              onPress={() => introduction.current?.present()}
            >
              <LagunexSvg icon="HelpCenter" width={ICON} height={ICON} color={colors['accent-500']} />
            </Touchable>
          }
          listingId={String(listingID)}
          skeleton={<MembershipsSkeleton />}
          loading={!failure && (hasPasses !== false || (pricingLoading && !pricingScheme))}
          failure={failure}
          saveLabel="Launch Passes"
          onSave={launch}
        >
          <View style={styles.body}>
            <OtherPasses listingId={listingID} family="bundles" />
            <MembershipDiscounts {...choice} listingID={listingID} />
            <MembershipRules />
          </View>
        </FirstEditorFrame>
      </View>
      {isLaunching && <ActivatingMembershipOverlay />}
      <IntroducingMembershipsSheet
        sheetRef={introduction}
        listingId={listingID}
        incomingOnComplete={() => introduction.current?.dismiss()}
      />
      <MembershipActivatedSheet sheetRef={goodNews} onConfirm={leave} />
    </View>
  );
}

const ICON = 24;

const styles = StyleSheet.create({ screen: { flex: 1 }, body: { gap: 24 } });
