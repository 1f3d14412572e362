import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Card, presets, Text } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { CalendarRoutes, ScheduleData } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import { useLeaveWithoutDays } from '@/screens/App/host/calendar/manage-dates/useLeaveWithoutDays';
import { ConfirmModal, clearedWord } from './ConfirmModal';
import { describeDays } from './describeDays';
import { PriceBottomSheet } from './PriceBottomSheet';
import { PriceModifierBanner } from './PriceModifierBanner';
import { describeModifier, isDiscount } from './priceModifiers';
import { useSavePrice } from './useSavePrice';

type Props = NativeStackScreenProps<CalendarRoutes, 'PriceDetails'>;

/** By how much the prices of the selected days differ from the listing's own. */
export function PriceDetails({ navigation, route }: Props) {
  const { scheduleData, refresh, lookAgain } = route.params;
  const days = useCalendarStore(({ selectedDays }) => selectedDays);
  const listingId = useListingStore(({ selectedListing }) => selectedListing?.id);
  const [current, setCurrent] = useState(scheduleData);
  const [isClearing, setIsClearing] = useState(false);
  const sheet = useRef<SheetHandle>(null);

  const { priceModifier, hasMixedPrices, reservationCount } = current;
  const [save, isSaving] = useSavePrice({
    onSaved(change) {
      setCurrent({ ...current, priceModifier: change.priceModifier, hasMixedPrices: false });
      sheet.current?.dismiss();
      setIsClearing(false);
      showToast({
        type: ToastTypes.API_SUCCESS,
        text1: change.priceModifier
          ? `${describeModifier(change.priceModifier)} applied`
          : 'Your default prices apply again',
      });
      void refresh();
    },
    lookAgain,
    onUnsaved: setCurrent,
  });

  useLeaveWithoutDays({ listingId, hasDays: days.length > 0, leave: navigation.goBack });

  const hasPrices = hasMixedPrices || priceModifier !== 0;
  useEffect(() => {
    calendarStore.getState().setPriceModifier(scheduleData.priceModifier);
    // There is nothing else to do here yet.
    if (!scheduleData.hasMixedPrices && !scheduleData.priceModifier) sheet.current?.present();
  }, [scheduleData]);

  const isClearedDiscount = hasMixedPrices ? undefined : isDiscount(priceModifier);

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Price"
      subtitle={describeDays(days)}
      onLeftPress={() => navigation.goBack()}
      footer={
        <LinedFooter>
          <Button text="Set discount or surge" onPress={() => sheet.current?.present()} />
          {hasPrices && (
            <Button
              preset="fullWidthInverse"
              text={`Clear ${clearedWord(isClearedDiscount)}`}
              onPress={() => setIsClearing(true)}
            />
          )}
        </LinedFooter>
      }
    >
      <SpacedContainer>
        <Card style={styles.card}>
          {hasMixedPrices ? (
            <Text preset="headline">These dates have different prices</Text>
          ) : (
            <PriceModifierBanner priceModifier={priceModifier} />
          )}
          {!hasPrices && <Text preset="headline">Your default prices apply</Text>}
          <Text preset="subheadline" color="secondary">
            {explain(current)}
          </Text>
          {reservationCount > 0 && (
            <Text preset="subheadline" color="secondary">
              Reservations that you already have keep their price.
            </Text>
          )}
        </Card>
      </SpacedContainer>
      <PriceBottomSheet forwardRef={sheet} onSave={save} loading={isSaving} />
      <ConfirmModal
        isVisible={isClearing}
        isDiscount={isClearedDiscount}
        loading={isSaving}
        onClose={() => setIsClearing(false)}
        onClear={() => listingId && save({ days, listingId, priceModifier: 0 })}
      />
    </ScreenLayout>
  );
}

function explain({ priceModifier, hasMixedPrices }: ScheduleData) {
  if (hasMixedPrices) return 'What you set now replaces the discounts and surges that they have.';
  if (!priceModifier) return 'Offer a discount to fill quiet dates, or ask for more when demand is high.';
  return `Guests pay ${Math.abs(priceModifier)}% ${isDiscount(priceModifier) ? 'less' : 'more'} than your default prices.`;
}

const styles = StyleSheet.create({ card: { gap: presets[2], marginTop: presets[3] } });
