/*
 * Shows a listing's prices in the editor for its scheme and lets the host open the editor of
 * another scheme before anything is saved. useScheme supplies the scheme, which is turned into a
 * display type; that type picks the card's heading and editor, and the remaining types are listed
 * below. Pressing one of those opens a warning sheet, and confirming there swaps the editor in
 * local state. The server hears of the new scheme when that editor saves through usePriceSave.
 * Editors report edits through onTouch, so a late answer about the scheme can't replace an editor
 * in use.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  GetListingDetailsForTieredPricesScreenQuery,
  GetListingDetailsForTieredPricesScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { PricingRenderer } from '@/domain/listing-pricing/editors/PricingRenderer';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getListingDetailsForPricing, saveListingPriceTier } from '@/domain/listing-pricing/priceDocuments';
import { validatePricing } from '@/domain/listing-pricing/validatePricing';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';
import { describePassSale } from '@/screens/App/host/pricing/describePassSale';
import { FlatPrice } from './FlatPrice';
import { PricePerGuest } from './PricePerGuest';
import type { PriceEditorProps, PriceRoutes } from './PriceRoutes';
import { PricesForm } from './PricesForm';
import { PriceTypeChangeWarningModalContent } from './PriceTypeChangeWarningModalContent';
import { PricingDetails } from './PricingDetails';
import {
  convertPricingSchemeToDisplayType,
  mapPricingDisplayTypeToPricingStructure,
  PRICING_TYPES,
  type PricingDisplayType,
} from './pricingTypes';
import { usePriceSave } from './usePriceSave';

/**
 * The literal types from "as const" let confirm call the analytics client by a computed method
 * name. Analytics uses "flat rate" for per-guest pricing, as the structure mapping in pricingTypes
 * does, so the "per-guest" key belongs with the FlatRate event.
 */
const CONFIRM_EVENTS = {
  tiers: 'hostPressedToConfirmChangeToTieredDayPricing',
  'per-guest': 'hostPressedToConfirmChangeToFlatRatePricing',
  flat: 'hostPressedToConfirmChangeToFullDayPricing',
} as const;

/** The prices of a listing, in one of three schemes. Another scheme takes effect when its prices are saved. */
export function ListingPriceScreen() {
  // The route may lack a listing id, in which case no editor is built and the screen shows
  // NoListingChosen.
  const { listingId, onDone, enteredFrom, pricingScheme } =
    useRoute<RouteProp<PriceRoutes, 'ListingPriceScreen'>>().params;
  const { goBack } = useAppNavigation();
  const scroll = useRef<ScreenScrollHandle>(null);
  const warning = useRef<SheetHandle>(null);
  const { scheme, isLoading, retry } = useScheme(listingId, pricingScheme);
  // Set when the host confirms a switch, and not cleared here afterwards, so it outranks whatever
  // the query returns later.
  const [chosen, setChosen] = useState<PricingDisplayType>();
  // The type whose editor has reported a change, or undefined while there is none.
  const [touched, setTouched] = useState<PricingDisplayType>();
  // The order matters: a confirmed switch wins, then the type being edited, then the listing's
  // own. If the opener passed DAILY and the query then answers TIERED, the screen moves from
  // "flat" to "tiers", unless the host has already touched the flat editor. An unmapped scheme
  // gives undefined, so no card is drawn and all three types are offered below.
  const type = chosen ?? touched ?? convertPricingSchemeToDisplayType(scheme);
  // The type that the warning sheet asks about. It is kept after the sheet is dismissed, so the
  // content doesn't vanish while the sheet closes.
  const [target, setTarget] = useState<PricingDisplayType>();

  // Opens the warning without changing the editor. The target is set along with presenting the
  // sheet, because the sheet has no content without one. The event reports the type on screen as
  // the original, which after an unsaved switch differs from the one stored for the listing.
  function askToSwitch(next: PricingDisplayType) {
    setTarget(next);
    warning.current?.present();
    SegmentService.client?.hostPressedSwitchPricingType({
      listingId: Number(listingId),
      newPricingType: mapPricingDisplayTypeToPricingStructure(next),
      originalPricingType: mapPricingDisplayTypeToPricingStructure(type),
    });
  }

  // Swaps the editor and saves nothing. The previous editor unmounts, so edits held in its state
  // are dropped. Scrolling to the top brings the new card into view, since the list of other types
  // sits below it.
  function confirm(next: PricingDisplayType) {
    setChosen(next);
    scroll.current?.scrollToPosition(0, 0);
    SegmentService.client?.[CONFIRM_EVENTS[next]]({ listingId: Number(listingId) });
    warning.current?.dismiss();
  }

  // Pins the type on screen while its editor has changes, and releases it when the editor reports
  // none. This function is new on every render, so an effect that depends on it runs again each
  // time; that settles because setting the same value in state causes no further change.
  const onTouch = (isTouched: boolean) => setTouched(isTouched ? type : undefined);
  const editor = listingId ? { listingId, enteredFrom, onDone, onTouch } : undefined;

  return (
    <ScreenLayout
      headerPreset="largeBold"
      onLeftPress={goBack}
      title="Your prices"
      subtitle="Updating your prices will not affect existing bookings. Existing bookings use the pricing structure that is live at the time the booking was made."
      addHorizontalSpacing
      scrollViewRef={scroll}
      keyboardAwareScrollViewProps={{ bounces: false }}
      loading={isLoading}
      error={!editor || (!scheme && !isLoading)}
      errorComponent={
        editor ? <LoadFailure message="We couldn't load your prices." onRetry={retry} /> : <NoListingChosen />
      }
    >
      {type && editor && (
        <View style={styles.card}>
          <View style={styles.band}>
            <PricingDetails displayData={PRICING_TYPES.find(({ id }) => id === type)} />
          </View>
          <View style={styles.editor}>
            {type === 'tiers' && <TieredPrices {...editor} />}
            {type === 'per-guest' && <PricePerGuest {...editor} />}
            {type === 'flat' && <FlatPrice {...editor} />}
          </View>
        </View>
      )}
      <View style={styles.others}>
        <Text role="heading" preset="title-4">
          Other ways to set prices
        </Text>
        {PRICING_TYPES.filter(({ id }) => id !== type).map((other) => (
          <Touchable key={other.id} onPress={() => askToSwitch(other.id)} style={styles.other}>
            <PricingDetails displayData={other} />
            <LagunexSvg icon="ChevronDown" width={16} height={16} color={colors['icon-secondary']} />
          </Touchable>
        ))}
      </View>
      <CustomSheet
        isModal
        sheetRef={warning}
        accessibilityLabel="Another way to set prices"
        enableDynamicResize
        handleComponent={null}
        useScrollView
        canClose
        addHorizontalSpacing
      >
        {target && (
          <PriceTypeChangeWarningModalContent
            toType={target}
            warning={target === 'flat' ? describePassSale(scheme, 'DAILY') : undefined}
            onConfirm={() => confirm(target)}
            onDismiss={() => warning.current?.dismiss()}
          />
        )}
      </CustomSheet>
    </ScreenLayout>
  );
}

/** How the listing charges. Until the answer comes, what the opener knew of it counts. */
function useScheme(listingId: string | undefined, known: string | undefined) {
  // Without an id the query is skipped, so the NaN that Number(undefined) gives is never sent.
  const { data, loading, reload } = useFormQuery(getListingDetailsForPricing, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  // The loaded price replaces the opener's value as soon as there is one, even if the two
  // disagree.
  const scheme = data?.myPool ? getPricingScheme(data.myPool.currentPoolPrice) : known;
  // Loading counts only while no scheme is known. An opener that passes one gets an editor at
  // once, and a failed query then shows no error for the screen as a whole.
  return { scheme, isLoading: loading && !scheme, retry: reload };
}

/** An hourly price for each group size. */
function TieredPrices({ listingId, enteredFrom, onDone, onTouch }: PriceEditorProps) {
  const id = Number(listingId);
  // Starts empty and is filled by PricingRenderer through setTierData. Validation, saving and
  // tracking read this same array, so they work with what is on screen.
  const [tiers, setTiers] = useState<PriceTier[]>([]);
  // Starts as true so that the empty array of the first render isn't taken for a failed load.
  const [isLoading, setIsLoading] = useState(true);
  // Supplies the listing type and country for tracking alone. Saving doesn't wait for it, and the
  // event goes out with those fields undefined if it hasn't answered.
  const { data } = useQuery(getListingDetailsForTieredPricesScreen, { ...ownErrors, variables: { id } });
  const [saveTiers] = useRepeatableMutation(saveListingPriceTier);
  // Worked out again on every render; a single key in the result is enough to disable the save
  // button.
  const errors = validatePricing(tiers);

  const [save, saving] = usePriceSave({
    listingId,
    onDone,
    scheme: 'TIERED',
    // Sends the id and hourly price of each tier and leaves out its other fields.
    send: () =>
      saveTiers({
        variables: {
          data: {
            pool_id: id,
            tiers: tiers.map(({ hourly_price, price_tier_id }) => ({ hourly_price, price_tier_id })),
          },
        },
      }),
    track: () =>
      trackListingPricing({
        pricingStructure: 'TieredPricing',
        enteredFrom,
        listingId,
        listingType: data?.poolPublic?.listingType.name,
        countryCode: data?.poolPublic?.country_code,
        tiers,
      }),
  });

  // No tiers while loading leaves the button visible but disabled; no tiers once loading has ended
  // hides it, as there is nothing to save.
  return (
    <PricesForm
      hasFailed={!isLoading && tiers.length === 0}
      disabled={tiers.length === 0 || Object.keys(errors).length > 0}
      saving={saving}
      onSave={save}
    >
      <PricingRenderer
        isLive
        listingId={listingId}
        tierData={tiers}
        setTierData={setTiers}
        setQueryLoading={setIsLoading}
        onTouch={onTouch}
        errors={errors}
      />
    </PricesForm>
  );
}

/**
 * Reads the public view of the listing, unlike the scheme query, whose answer comes from myPool.
 */
const getListingDetailsForTieredPricesScreen: TypedDocumentNode<
  GetListingDetailsForTieredPricesScreenQuery,
  GetListingDetailsForTieredPricesScreenQueryVariables
> = gql`
  query getListingDetailsForTieredPricesScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType {
        id
        name
      }
      country_code
    }
  }
`;

/**
 * Shared by the card and the rows of other types, so that their borders match.
 */
const frame = { borderWidth: 1, borderColor: colors['border-secondary'], borderRadius: radius.lg } as const;

/**
 * The card hides its overflow so that the band's background is cut off at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { ...frame, marginTop: presets[3], overflow: 'hidden' },
  band: { flexDirection: 'row', padding: presets[3], backgroundColor: colors['accent-50'] },
  editor: { paddingTop: presets[2], paddingHorizontal: presets[3], paddingBottom: presets[3] },
  // Sticks to the bottom on a tall screen.
  others: { gap: 12, marginTop: 'auto', paddingTop: presets[5], paddingBottom: horizontalSpacing.midLarge },
  other: { ...frame, flexDirection: 'row', alignItems: 'center', gap: presets[2], padding: presets[3] },
});
