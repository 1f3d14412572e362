/*
 * Edits full day prices, as one price for everyone or one for each group size. The fetched listing
 * and the host's changes are kept apart, and readPrices merges them on each render into what is
 * shown, checked, saved and tracked. Opening a sheet or choosing an option reports the editor as
 * touched through onTouch. Saving sends only the chosen option, through the mutation that belongs
 * to it.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioController } from '@/components/controls/RadioController';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type { GetListingDetailsForFullDayPricingQuery } from '@/core/graphql/generated';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { PriceLine } from '@/domain/listing-pricing/editors/PriceLine';
import { UpdateValues } from '@/domain/listing-pricing/editors/UpdateValues';
import { type DailyPriceTier, getShownDailyPriceTiers } from '@/domain/listing-pricing/generatePriceTiers';
import { getFullDayPrice } from '@/domain/listing-pricing/getFullDayPrice';
import { getDailyRange } from '@/domain/listing-pricing/guestTexts';
import {
  getListingDetailsForFullDayPricing,
  saveDailyPricing,
  saveDailyTieredPricing,
} from '@/domain/listing-pricing/priceDocuments';
import { validateDailyPricing } from '@/domain/listing-pricing/validatePricing';
import type { PriceEditorProps } from './PriceRoutes';
import { PricesForm } from './PricesForm';
import { SetPriceFlatTier } from './SetPriceFlatTier';
import { usePriceSave } from './usePriceSave';

/** The host's changes. A changed price chooses its option, too. */
type Edited = { option?: 'single' | 'tiered'; dailyFlatPrice?: number; tiers: Record<number, number> };

/** Prices for a full day: either one for all, or one for each group size. */
export function FlatPrice({ listingId, enteredFrom, onDone, onTouch }: PriceEditorProps) {
  // The queries and mutations here take the id as a number, while saving and tracking use the
  // string.
  const id = Number(listingId);
  const { data, loading, reload } = useFormQuery(getListingDetailsForFullDayPricing, { variables: { id } });
  const listing = data?.myPool;
  // Holds only what the host changed, with tier prices by tier id. Values that aren't in it keep
  // following the fetched data, so a refetch can update them without losing an edit.
  const [edited, setEdited] = useState<Edited>({ tiers: {} });
  const { option, dailyFlatPrice, isFlatPriceSuggested, tiers } = readPrices(data, edited);
  // Tells which sheet is open: undefined for none, 'single' for the flat price, or the tier being
  // edited.
  const [openSheet, setOpenSheet] = useState<'single' | DailyPriceTier>();
  // An open sheet counts as touched before anything is saved in it. Saving a price also sets the
  // option, so the editor stays touched after the sheet closes.
  const isTouched = !!openSheet || edited.option !== undefined;
  // onTouch is a dependency, so a callback that is new on each render would make this effect run
  // each time.
  useEffect(() => onTouch(isTouched), [onTouch, isTouched]);
  const isSingle = option === 'single';
  // Tiers are checked under either option, but their errors block saving only when the tiers are
  // chosen.
  const errors = validateDailyPricing(tiers);

  const [saveSingle] = useRepeatableMutation(saveDailyPricing);
  const [saveTiers] = useRepeatableMutation(saveDailyTieredPricing);
  // The scheme, the request and the event all depend on isSingle, so they must change together
  // when an option is added.
  const [save, saving] = usePriceSave({
    listingId,
    onDone,
    scheme: isSingle ? 'DAILY' : 'DAILY_TIERED',
    send() {
      if (isSingle)
        return saveSingle({ variables: { data: { listing_id: id, daily_price: dailyFlatPrice } } });
      // Only the id and the price of a tier are sent. Display fields such as isSuggested stay
      // behind, and suggested prices that the host left alone are sent like the rest.
      const prices = tiers.map(({ daily_price_tier_id, daily_price }) => ({
        daily_price_tier_id,
        daily_price,
      }));
      return saveTiers({ variables: { data: { listing_id: id, tiers: prices } } });
    },
    track: () =>
      trackListingPricing({
        countryCode: listing?.country_code,
        listingType: listing?.listingType?.name,
        enteredFrom,
        listingId,
        ...(isSingle
          ? { pricingStructure: 'FullDaySingle', dailyPriceEntered: dailyFlatPrice }
          : { pricingStructure: 'FullDayTiered', dailyTiers: tiers }),
      }),
  });

  // This needs both a missing listing and a finished request. During the first load the form is
  // rendered instead, with `awaited` above zero.
  if (!listing && !loading) return <LoadFailure message="We couldn't load your prices." onRetry={reload} />;

  const countryCode = listing?.country_code;
  const sheet = { countryCode, close: () => setOpenSheet(undefined) };

  // Tiers can't be saved while there are none or while one has an error. The flat price is not
  // held back by errors in the tiers, which it doesn't send.
  return (
    <PricesForm
      awaited={listing ? 0 : 4}
      disabled={!isSingle && (tiers.length === 0 || Object.keys(errors).length > 0)}
      saving={saving}
      onSave={save}
    >
      <View role="radiogroup" aria-label="Full day pricing" style={styles.options}>
        <FullDayOption
          title="Set a single flat rate price"
          isChosen={isSingle}
          onChoose={() => setEdited({ ...edited, option: 'single' })}
        >
          <PriceLine
            label="Full range"
            price={dailyFlatPrice}
            per="day"
            countryCode={countryCode}
            isSuggested={isFlatPriceSuggested}
            edit={
              isSingle
                ? { accessibilityLabel: 'Edit the flat rate price', onPress: () => setOpenSheet('single') }
                : undefined
            }
          />
        </FullDayOption>
        <FullDayOption
          title="Set a flat rate price by guest tier"
          isChosen={!isSingle}
          onChoose={() => setEdited({ ...edited, option: 'tiered' })}
        >
          {tiers.map((tier) => (
            <PriceLine
              key={tier.daily_price_tier_id}
              label={getDailyRange(tier)}
              price={tier.daily_price}
              per="day"
              countryCode={countryCode}
              isSuggested={tier.isSuggested}
              error={errors[tier.daily_price_tier_id]}
              edit={
                isSingle
                  ? undefined
                  : {
                      accessibilityLabel: `Edit the price for ${getDailyRange(tier)}`,
                      // The tier is taken as shown, with any earlier edit merged in, so reopening
                      // the sheet starts from the latest price.
                      onPress: () => setOpenSheet(tier),
                    }
              }
            />
          ))}
        </FullDayOption>
      </View>
      {openSheet === 'single' && (
        <UpdateValues
          {...sheet}
          selector="single_full_day_price"
          value={dailyFlatPrice}
          onSave={(price) => setEdited({ ...edited, option: 'single', dailyFlatPrice: price })}
        />
      )}
      {openSheet && openSheet !== 'single' && (
        <SetPriceFlatTier
          {...sheet}
          item={openSheet}
          onSave={(price) =>
            setEdited({
              ...edited,
              option: 'tiered',
              tiers: { ...edited.tiers, [openSheet.daily_price_tier_id]: price },
            })
          }
        />
      )}
    </PricesForm>
  );
}

/**
 * Lays the host's changes over the fetched prices. It also copes with missing data, as it runs
 * before the listing has loaded.
 */
function readPrices(data: GetListingDetailsForFullDayPricingQuery | undefined, edited: Edited) {
  const listing = data?.myPool;
  const price = listing?.currentPoolPrice;
  const suggested = data?.defaultDailyPriceTiers;
  // Stored tiers, suggested ones and the guest limit go in together; each resulting tier says
  // through isSuggested whether its price is only a proposal.
  const tiers = getShownDailyPriceTiers(price?.daily_price_tiers, suggested, listing?.max_guests);
  // The host's own choice comes first. Without one, only a stored DAILY selects the single price;
  // any other scheme, or none, selects the tiers. The flat price is a suggestion until it is
  // edited, unless DAILY is what the listing already uses.
  return {
    option: edited.option ?? (price?.pricing_scheme === 'DAILY' ? 'single' : 'tiered'),
    dailyFlatPrice: edited.dailyFlatPrice ?? getFullDayPrice(price, suggested),
    isFlatPriceSuggested: edited.dailyFlatPrice === undefined && price?.pricing_scheme !== 'DAILY',
    tiers: tiers.map((tier) => {
      // Compared with undefined so that an edited price of 0 would still count. If tier 7 was
      // fetched at 300 and edited is { 7: 350 }, it shows 350 and is no longer a suggestion; a
      // tier without an entry passes through unchanged.
      const daily_price = edited.tiers[tier.daily_price_tier_id];
      return daily_price === undefined ? tier : { ...tier, daily_price, isSuggested: false };
    }),
  };
}

/**
 * The children move with isChosen: inside the touchable before the choice, outside it after. That
 * keeps the edit buttons, which appear only in the chosen option, from being nested in the radio
 * button.
 */
type FullDayOptionProps = { title: string; isChosen: boolean; onChoose(): void; children: ReactNode };

/** One of the two options. Until it is chosen, the whole card can be pressed. */
const FullDayOption = ({ title, isChosen, onChoose, children }: FullDayOptionProps) => (
  <View style={[styles.option, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} aria-label={title} onPress={onChoose}>
      <View style={styles.heading}>
        <Text weight="bold" style={styles.title}>
          {title}
        </Text>
        <RadioController isSelected={isChosen} size={24} />
      </View>
      {!isChosen && children}
    </Touchable>
    {isChosen && children}
  </View>
);

/**
 * The heading has the minimum touch height because it is all that remains of the radio's press
 * area once the option is chosen.
 */
const styles = StyleSheet.create({
  options: { gap: 12, marginTop: presets[2] },
  option: {
    paddingVertical: presets[2],
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
  },
  chosen: { borderColor: colors['border-accent'] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: MIN_TARGET },
  title: { flex: 1 },
});
