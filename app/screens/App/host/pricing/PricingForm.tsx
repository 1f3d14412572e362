import { managePricing, presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  type PricingStructure,
} from '@/core/analytics/plan/enums';
import type { PricingScheme } from '@/core/enums/listing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { NumberInputModal } from '@/domain/listing-editors/NumberInputModal';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { usePriceColor } from '@/domain/listing-pricing/usePriceColor';
import { describeEdit } from './describeEdit';
import { PriceCard } from './PriceCard';
import { PricingMethodSheet } from './PricingMethodSheet';
import { PricingNote } from './PricingNote';
import { getPricingMethods } from './pricingMethods';
import type { LoadedPricing } from './usePricing';
import { usePricingEditor } from './usePricingEditor';
import { useSavePricing } from './useSavePricing';

const STRUCTURES: Record<PricingScheme, PricingStructure> = {
  TIERED: 'TieredPricing',
  PER_GUEST: 'FlatRate',
  DAILY: 'FullDaySingle',
  DAILY_TIERED: 'FullDayTiered',
};

export function PricingForm({ listingId, ...stored }: LoadedPricing & { listingId: string }) {
  const { maxGuests, countryCode, listingType } = stored;
  const { prices, setPricingScheme, edit, visible, onEdit, onPriceChange, close } = usePricingEditor(
    stored.prices,
  );
  const { pricingScheme } = prices;
  const isTiered = pricingScheme === 'TIERED';
  const advice = usePriceColor({
    listingId,
    tierIds: isTiered ? prices.tiers.map((tier) => tier.price_tier_id) : [],
  });
  const methodSheet = useRef<SheetHandle>(null);
  const savePricing = useSavePricing(listingId);

  const [submit, saving] = useEditorSave({
    listingId,
    async save() {
      if (!(await savePricing(prices))) return false;
      trackListingPricing({
        listingId,
        listingType,
        countryCode,
        enteredFrom: EnteredFrom.HostExistingListingManagement,
        pricingStructure: STRUCTURES[pricingScheme],
        ...(pricingScheme === 'PER_GUEST' && {
          hourlyPriceEntered: prices.baseHourlyPrice,
          perGuestFeeEntered: prices.pricePerGuest,
        }),
        dailyPriceEntered: pricingScheme === 'DAILY' ? prices.dailyPrice : undefined,
        tiers: isTiered ? prices.tiers : [],
        dailyTiers: prices.dailyTiers,
      });
      return true;
    },
    leave() {
      RootNavigation.goBack();
      showToast({ type: ToastTypes.SUCCESS, text1: 'Prices saved' });
    },
  });

  return (
    <EditorFrame title={managePricing.title} saving={saving} onSave={submit}>
      <View style={styles.body}>
        <PricingNote scheme={pricingScheme} onChange={() => methodSheet.current?.present()} />
        <PriceCard
          prices={prices}
          maxGuests={maxGuests}
          getPriceColor={advice.isLoading ? undefined : advice.getPriceColor}
          countryCode={countryCode}
          onEdit={onEdit}
        />
      </View>
      <PricingMethodSheet
        forwardRef={methodSheet}
        methods={getPricingMethods(stored.prices)}
        selectedMethod={pricingScheme}
        closeBottomSheet={() => methodSheet.current?.dismiss()}
        onConfirm={(method) => {
          setPricingScheme(method);
          methodSheet.current?.dismiss();
        }}
      />
      {edit && (
        <NumberInputModal
          {...describeEdit(edit, prices, maxGuests)}
          visible={visible}
          countryCode={countryCode}
          onSave={onPriceChange}
          onClose={close}
        />
      )}
    </EditorFrame>
  );
}

const styles = StyleSheet.create({ body: { gap: presets[3] } });
