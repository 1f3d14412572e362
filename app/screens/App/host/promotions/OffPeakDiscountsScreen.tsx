/*
 * Lets a host set one discount for Monday to Thursday. The stored days are reduced to a single
 * text such as '20%', which the dropdown, the picker and the save share; on saving it is spread
 * over the four days again. A choice lives only in local state until the server confirms it. After
 * that the host either goes back to the screen that asked or on to the pricing menu, depending on
 * `goBackOnSave`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Dropdown, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { PickerSheet } from '@/components/picker/PickerSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { returnToPricingMenu } from '@/domain/listing-editors/returnToPricingMenu';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { choicesWith } from '@/domain/listing-promotions/offPeakData';
import {
  getListingDetailsForOffpeakDiscounts,
  savePoolDiscountDays,
} from '@/domain/listing-promotions/promotionDocuments';

type Params = {
  listingId?: string;
  /** Otherwise a save leads to the menu of the listing's prices. */
  goBackOnSave?: boolean;
  /** Runs once a save is confirmed, before going back. */
  onBackAction?: () => void;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    OffPeakDiscounts: Params | undefined;
  }
}

export function OffPeakDiscountsScreen() {
  // The route may be opened without params, hence the default.
  const { params = {} } = useRoute<RouteProp<RootStackParamList, 'OffPeakDiscounts'>>();
  const listingId = useEditedListingId(params.listingId);
  // The key drops an unsaved choice when the listing changes. `listingId` comes after the spread
  // so that the resolved id wins over the one in the params.
  return <WeekdayDiscount key={listingId} {...params} listingId={listingId} />;
}

function WeekdayDiscount({ listingId, goBackOnSave = false, onBackAction }: Params) {
  // Without a listing there is nothing to ask for, and `Number(undefined)` would send NaN as the
  // id.
  const { data, loading, reload } = useFormQuery(getListingDetailsForOffpeakDiscounts, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.poolPublic;
  // Undefined until the host picks something. Until then the stored value shows through, also when
  // it arrives after the first render.
  const [chosen, setChosen] = useState<string>();
  const stored = convertDiscountInitializer(listing?.discount_days ?? []);
  const value = chosen ?? stored;
  // Built from the stored value rather than the current one, so that a stored 15% can still be
  // picked again after the host has tried 20%.
  const choices = choicesWith(stored, WEEKDAY_DISCOUNT_CHOICES);
  const picker = useRef<SheetHandle>(null);

  const [send] = useRepeatableMutation(savePoolDiscountDays);
  const [submit, saving] = useEditorSave({
    listingId,
    // Returns true only for a confirmed save. After a refusal it returns false, the host stays
    // here, and the choice is kept for another try.
    async save() {
      if (!listingId) return false;
      const answer = await send({
        variables: { data: { pool_id: listingId, discount_days: convertDiscount(value) } },
      });
      if (tellRefusal(answer, { doneStatuses: ['POOL_DISCOUNT_DAYS_SAVED'] })) return false;
      // Everything from here on needs a confirmed save. `onBackAction` runs before the screen is
      // left, and only together with `goBackOnSave`.
      dropStepChoice(listingId, 'discounts');
      if (goBackOnSave) onBackAction?.();
      return true;
    },
    leave: goBackOnSave ? undefined : () => returnToPricingMenu(listingId),
  });

  return (
    <>
      <FirstEditorFrame
        title="Offer weekday discounts"
        subtitle="Get more bookings during the week by offering a lower rate Monday-Thursday."
        besideTitle={<LagunexSvg icon="WeeklyDiscountsCta" width={72} height={72} />}
        listingId={listingId}
        loading={loading}
        skeleton={<SkeletonLoader height={56} style={styles.row} />}
        failure={
          listing
            ? undefined
            : {
                message: 'We couldn’t load your weekday discount.',
                onRetry: reload,
              }
        }
        saveLabel="Save discount"
        saving={saving}
        onSave={submit}
      >
        <Dropdown value={describeDiscount(value)} onPress={() => picker.current?.present()} />
      </FirstEditorFrame>
      <PickerSheet
        forwardRef={picker}
        accessibilityLabel="Weekday discount"
        data={choices}
        selectedIndex={choices.indexOf(value)}
        selectedCallback={setChosen}
      />
    </>
  );
}

/**
 * 'No Discount' has to stay first, since the next constant takes its text from there.
 */
const WEEKDAY_DISCOUNT_CHOICES = ['No Discount', '10%', '20%', '30%', '40%', '50%'];

/**
 * Compared by text to tell "none" from a percentage. The default only satisfies the type of an
 * indexed read.
 */
const [NO_DISCOUNT = ''] = WEEKDAY_DISCOUNT_CHOICES;
const MONDAY_TO_THURSDAY = [1, 2, 3, 4];

/** What a host has chosen, read from the first day. It may be a percentage that is no longer on offer. */
function convertDiscountInitializer(days: readonly { discount_percentage: number }[]): string {
  // Only the first day counts: 15 on Monday gives '15%', whatever the other days hold. A missing
  // day and a zero both give 'No Discount'.
  const percentage = days[0]?.discount_percentage;
  return percentage ? `${percentage}%` : NO_DISCOUNT;
}

/** As the server takes it. */
function convertDiscount(value: string): string {
  // '20%' becomes four entries, for days 1 to 4, each with the text "20"; 'No Discount' becomes an
  // empty list. Saving an untouched value thus gives all four days what the first one had.
  const days = value === NO_DISCOUNT ? [] : MONDAY_TO_THURSDAY;
  return JSON.stringify(days.map((day) => ({ day_number: day, discount_percentage: value.slice(0, -1) })));
}

/**
 * For the dropdown only. The picker keeps the bare texts, as its selected index is found by
 * comparing them.
 */
const describeDiscount = (value: string) => (value === NO_DISCOUNT ? value : `${value} off (Mon - Thur)`);

const styles = StyleSheet.create({ row: { borderRadius: radius.sm } });
