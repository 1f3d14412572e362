/*
 * Lets a host edit one listing's prices and the scheme they follow. The loaded prices go into
 * usePricingEditor, which hands back the draft and its handlers; the note, the price card and the
 * dialogs read from that draft and report changes to it. The loaded values stay at hand as
 * `stored`, so that the form can tell a changed scheme from the saved one. Saving sends the draft
 * through useSavePricing, and the toast and the tracking event follow only if that succeeds.
 */
import { colors, Icon, managePricing, presets, radius, Typography } from 'korvane';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  type PricingStructure,
} from '@/core/analytics/plan/enums';
import type { PricingScheme } from '@/core/enums/listing';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { SegmentedText } from '@/domain/hosting/SegmentedText';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { NumberInputModal } from '@/domain/listing-editors/NumberInputModal';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { getGuestStringV2 } from '@/domain/listing-pricing/guestTexts';
import { usePriceColor } from '@/domain/listing-pricing/usePriceColor';
import { validateDailyPricing, validatePricing } from '@/domain/listing-pricing/validatePricing';
import { describePassSale } from './describePassSale';
import { describeSavedPrices } from './describeSavedPrices';
import { fillCopy } from './fillCopy';
import { PriceCard } from './PriceCard';
import { PricingMethodSheet } from './PricingMethodSheet';
import { getMethodIcon, getPricingMethods } from './pricingMethods';
import type { LoadedPricing } from './usePricing';
import { type PriceEditType, usePricingEditor } from './usePricingEditor';
import { useSavePricing } from './useSavePricing';

/**
 * Maps a pricing scheme to the name that analytics has for it. The Record type makes a scheme
 * without an entry a type error, so a new scheme can't be saved and then tracked without a
 * structure.
 */
const STRUCTURES: Record<PricingScheme, PricingStructure> = {
  TIERED: 'TieredPricing',
  PER_GUEST: 'FlatRate',
  DAILY: 'FullDaySingle',
  DAILY_TIERED: 'FullDayTiered',
};

const { base, additional } = managePricing.perGuest;

/**
 * Fixed props of the price dialog for each type of edit. The titles of TIER and DAILY_TIER give
 * way to the group size when a tier is selected, because the form spreads that title after these
 * props.
 */
const DIALOGS: Record<PriceEditType, { title: string; suffix: string; min?: number }> = {
  TIER: { title: 'Hourly price', suffix: '/hr' },
  DAILY_TIER: { title: 'Full day price', suffix: '/day' },
  BASE_PRICE: { title: base, suffix: '/hr' },
  // 0 is allowed: additional guests may be free.
  PER_GUEST: { title: additional.title, suffix: '/hr', min: 0 },
  DAILY: { title: 'Full day price', suffix: '/day' },
};

/**
 * Everything but the listing's id lands in `stored`, which is both the editor's starting point and
 * the record of what was loaded.
 */
export function PricingForm({ listingId, ...stored }: LoadedPricing & { listingId: string }) {
  const {
    pricing,
    visible,
    selectedPriceType,
    selectedTier,
    selectedPrice,
    onEdit,
    onPriceChange,
    onMethodChange,
    onThresholdChange,
    close,
  } = usePricingEditor(stored);
  const { pricingMethod, tiers, dailyTiers, baseHourlyPrice, pricePerGuest, dailyPrice } = pricing;
  // These are facts about the listing, not part of the draft, so they are read from the loaded
  // values.
  const { maxGuests, countryCode, listingType } = stored;
  // The number of included guests is not a PriceEditType. It has its own dialog, and this flag
  // opens it independently of selectedPriceType.
  const [isSettingThreshold, setIsSettingThreshold] = useState(false);
  const methodSheet = useRef<SheetHandle>(null);

  const isTiered = pricingMethod === 'TIERED';
  // Price advice is asked for hourly tiers only. The hook must run on every render, so other
  // schemes pass an empty list instead of skipping the call.
  const advice = usePriceColor({ listingId, tierIds: isTiered ? stored.tierIds : [] });
  // Only the tiers of the chosen scheme are checked. The schemes PER_GUEST and DAILY have no tiers
  // to compare and yield an empty object, which counts as no problems when saving.
  const problems = isTiered
    ? validatePricing(tiers)
    : pricingMethod === 'DAILY_TIERED'
      ? validateDailyPricing(dailyTiers)
      : {};

  const savePricing = useSavePricing(listingId);
  // The save callback answers whether the prices were saved. Its order matters: the host is told
  // of success, and the event is sent, only after savePricing has confirmed it.
  const [submit, saving] = useEditorSave({
    listingId,
    async save() {
      // The values of all schemes go along, and pricingScheme says which of them count. The save
      // button is not disabled for bad tiers here; priceTiersInvalid carries that verdict to
      // savePricing instead.
      const isSaved = await savePricing({
        pricingScheme: pricingMethod,
        priceTiersInvalid: Object.keys(problems).length > 0,
        priceTiers: tiers,
        dailyPriceTiers: dailyTiers,
        hourlyPrice: baseHourlyPrice,
        pricePerGuest,
        pricePerGuestThreshold: pricing.pricePerGuestThreshold,
        dailyPrice,
      });
      // Stopping here keeps a failed save from showing the success toast or being tracked as
      // entered prices.
      if (!isSaved) return false;
      showToast({ type: ToastTypes.SUCCESS, ...describeSavedPrices(pricingMethod) });
      // The event describes the chosen scheme. With PER_GUEST it gains the hourly price and the
      // guest fee; otherwise the spread of `false` adds nothing. With DAILY it has
      // dailyPriceEntered and an empty list of hourly tiers.
      trackListingPricing({
        listingId,
        listingType,
        countryCode,
        enteredFrom: EnteredFrom.HostExistingListingManagement,
        pricingStructure: STRUCTURES[pricingMethod],
        ...(pricingMethod === 'PER_GUEST' && {
          hourlyPriceEntered: baseHourlyPrice,
          perGuestFeeEntered: pricePerGuest,
        }),
        dailyPriceEntered: pricingMethod === 'DAILY' ? dailyPrice : undefined,
        tiers: isTiered ? tiers : [],
        dailyTiers,
      });
      return true;
    },
  });

  // The card gets the loaded prices as `suggested` only while the chosen scheme differs from the
  // stored one. The price dialog is mounted only while a price type is selected, as DIALOGS needs
  // that type for its lookup; the guest count dialog stays mounted and follows its flag.
  return (
    <EditorFrame title={managePricing.title} saving={saving} onSave={submit}>
      <View style={styles.body}>
        <PricingNote
          scheme={pricingMethod}
          warning={describePassSale(stored.pricingMethod, pricingMethod)}
          onChange={() => methodSheet.current?.present()}
        />
        <PriceCard
          {...pricing}
          suggested={pricingMethod === stored.pricingMethod ? undefined : stored}
          getPriceColor={advice.isLoading ? undefined : advice.getPriceColor}
          priceDataMap={advice.priceDataMap}
          problems={problems}
          onEdit={onEdit}
          onGuestClick={() => setIsSettingThreshold(true)}
        />
      </View>
      <PricingMethodSheet
        forwardRef={methodSheet}
        methods={getPricingMethods(stored)}
        selectedMethod={pricingMethod}
        closeBottomSheet={() => methodSheet.current?.dismiss()}
        onConfirm={(method) => {
          // Confirming changes the scheme in the editor; the prices are still sent only by the
          // save button. The sheet doesn't close itself, so it is dismissed here.
          onMethodChange(method);
          methodSheet.current?.dismiss();
        }}
      />
      {selectedPriceType && (
        <NumberInputModal
          {...DIALOGS[selectedPriceType]}
          {...(selectedTier && { title: getGuestStringV2(selectedTier.min_guests, selectedTier.max_guests) })}
          visible={visible}
          defaultVal={selectedPrice}
          countryCode={countryCode}
          onSave={onPriceChange}
          onClose={close}
        />
      )}
      <NumberInputModal
        isCount
        visible={isSettingThreshold}
        title="Guests in the base price"
        defaultVal={pricing.pricePerGuestThreshold}
        suffix="guests"
        min={1}
        max={maxGuests}
        onSave={onThresholdChange}
        onClose={() => setIsSettingThreshold(false)}
      />
    </EditorFrame>
  );
}

const { tiered, perGuest, daily } = managePricing.changeScheme;

/**
 * The title and text for each scheme. The mark {{changeCta}} is where fillCopy puts the link: "you
 * can {{changeCta}}" becomes the plain text up to "you can " followed by the link, and the empty
 * piece after the mark is dropped.
 */
const NOTES: Record<PricingScheme, { title: string; description: string; changeCta: string }> = {
  TIERED: tiered,
  PER_GUEST: perGuest,
  DAILY: daily,
  DAILY_TIERED: {
    title: "You're using full day pricing",
    description:
      'Each group size has its own price for a full day. To charge by the hour or set one price for everyone, you can {{changeCta}}',
    changeCta: 'change your pricing method.',
  },
};

/**
 * The warning is optional, and an undefined or empty one leaves no gap in the note, because its
 * container isn't rendered either.
 */
type PricingNoteProps = { scheme: PricingScheme; warning?: string; onChange(): void };

/** Names the current pricing scheme, and opens the others. */
function PricingNote({ scheme, warning, onChange }: PricingNoteProps) {
  const { title, description, changeCta } = NOTES[scheme];

  // With accessible={false} and tabIndex={-1} the card is no stop of its own for screen readers or
  // the keyboard, which leaves the link as the control to reach.
  return (
    // The link alone is too low for a touch target, so the whole note takes presses for it.
    <Pressable accessible={false} tabIndex={-1} onPress={onChange} style={styles.note}>
      <Icon name={getMethodIcon(scheme)} width={28} color="accent-600" />
      <View style={styles.words}>
        <Typography weight="bold">{title}</Typography>
        <SegmentedText
          segments={fillCopy(description, {
            changeCta: {
              text: changeCta,
              underline: true,
              highlightTextColor: 'text-accent',
              onPress: onChange,
            },
          })}
        />
        {!!warning && (
          <View style={styles.warning}>
            <SegmentedText segments={[{ text: warning, bold: true }]} />
          </View>
        )}
      </View>
    </Pressable>
  );
}

/**
 * On the web, the cursor setting keeps the note from looking like one large button. The flex on
 * `words` gives the text the width left beside the icon, so that long lines wrap.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3] },
  note: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
    cursor: 'auto',
  },
  words: { flex: 1, gap: presets[1] },
  warning: { marginTop: presets[1] },
});
