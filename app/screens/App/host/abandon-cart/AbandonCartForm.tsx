/*
 * Lets a host set the discount, expiry and note of the promo sent to guests who leave a listing's
 * checkout. The stored settings and the host's own edits are kept apart and merged on each render
 * into one offer, which feeds the fields, the check whether it may be saved, and the save hook.
 * Until the settings have been answered, a skeleton stands in for the fields and there are no
 * buttons. Activating, updating and deactivating take the same path: record an event, send the
 * whole offer, and go to the marketing tab if it was accepted.
 */
import { colors, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  FormText,
  LoadFailure,
  moderateScale,
  ScreenLayout,
  SkeletonLoader,
  useSubmit,
  verticalSpacing,
} from '@/components';
import { FormSelector } from '@/components/form/rows/FormSelector';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ListingAbandonedCartSettingsPromoCodeAmountOffType as AmountOffType } from '@/core/enums/marketing';
import { useRenewedSave } from '@/core/graphql/renewForms';
import type { ScreenProps } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { type AbandonCartOffer, canSaveOffer, NOTE_LENGTH, offerChoices, toOffer } from './abandonCartOffer';
import { usePromotedListingId } from './usePromotedListingId';

/**
 * The params may be left out altogether. The listing is then the one that was selected when the
 * screen opened.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AbandonCartForm: { listingId?: string } | undefined;
  }
}

/** What guests are offered who leave the checkout of a listing. */
export function AbandonCartForm({ route }: ScreenProps<'AbandonCartForm'>) {
  const listingId = usePromotedListingId(route.params?.listingId);
  // The form starts from the server's answer and not from a cached copy, as the offer may have
  // been changed by another client.
  const {
    currentSettings: saved,
    settingsLoading,
    fetchSettings,
    updateSettings,
  } = useAbandonCartSettings({ listingId, fetchPolicy: 'network-only' });
  // Undefined after loading means that no answer came. A null is an answer, that nothing is stored
  // yet, and opens the form with the defaults of 10% and 7 days.
  const hasFailed = !settingsLoading && saved === undefined;

  // Holds only the fields that the host has touched, so the others keep following the stored
  // settings when those arrive or are fetched again. With 20% and 30 days stored, choosing 3 days
  // leaves { days: 3 } here and gives an offer of 20%, 3 days and the stored note.
  const [changes, setChanges] = useState<Partial<AbandonCartOffer>>({});
  const change = (changed: Partial<AbandonCartOffer>) => setChanges({ ...changes, ...changed });
  const offer = { ...toOffer(saved), ...changes };
  // Built from the stored settings and not from the edited offer, so a stored 5% stays in the list
  // after the host has picked something else.
  const { discounts, expirations } = offerChoices(saved);
  // Positions are looked up by value because an added choice shifts them: with 5% stored, 10%
  // moves from index 0 to index 1.
  const discountIndex = discounts.findIndex(({ value }) => value === offer.amountOff);
  const expirationIndex = expirations.findIndex(({ value }) => value === offer.days);
  const discount = discounts[discountIndex]?.label ?? '';

  // Settings that are null or not loaded count as inactive, so a first promo gets the "Activate"
  // button and no way to deactivate.
  const isActive = !!saved?.isActive;
  const { activate, deactivate, isSaving } = useSaveOffer(listingId ?? '', offer, isActive, updateSettings);

  // A missing listing takes precedence over a failed load, since a retry could not help without
  // one. Both buttons share one loading state, so neither looks idle while the other one's save is
  // running. Only the first button depends on canSaveOffer: a promo can be stopped whatever the
  // fields hold.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Your abandoned cart promo"
      subtitle="Send a promo code when potential guests reach checkout but fail to book"
      addHorizontalSpacing
      error={!listingId || hasFailed}
      errorComponent={
        listingId ? (
          <LoadFailure message="We couldn’t load your abandoned cart promo." onRetry={fetchSettings} />
        ) : (
          <NoListingChosen />
        )
      }
      // The stored promo decides what the buttons offer.
      footer={
        saved !== undefined && (
          <LinedFooter>
            <Button
              preset="fullWidthPrimary"
              text={`${isActive ? 'Update' : 'Activate'} abandon cart promo`}
              disabled={settingsLoading || !canSaveOffer(offer, saved)}
              loading={isSaving}
              onPress={activate}
            />
            {isActive && (
              <Button
                preset="fullWidthBare"
                text="Deactivate abandon cart"
                textStyle={styles.danger}
                disabled={settingsLoading}
                loading={isSaving}
                onPress={deactivate}
              />
            )}
          </LinedFooter>
        )
      }
    >
      {saved === undefined ? (
        <AbandonCartFormSkeleton />
      ) : (
        <View style={isSaving && styles.held}>
          <FormSelector
            label="Discount amount"
            title="Set discount amount"
            value={discount}
            selectorData={discounts}
            selectedIndex={discountIndex}
            onSave={(index) => change({ amountOff: discounts[index]?.value })}
          />
          <FormSelector
            label="Expiration"
            title="Expiration"
            value={expirations[expirationIndex]?.label ?? ''}
            selectorData={expirations}
            selectedIndex={expirationIndex}
            onSave={(index) => change({ days: expirations[index]?.value })}
          />
          <FormText
            label="Leave an automated note"
            multiline
            numberOfLines={10}
            maxLength={NOTE_LENGTH.most}
            autoCapitalize="sentences"
            placeholder={`Hey there! I would love to host you at our place -- here's a ${discount} off nudge to get you here.  Hope to see you soon!`}
            value={offer.note}
            onChangeText={(note) => change({ note })}
            style={styles.note}
          />
        </View>
      )}
    </ScreenLayout>
  );
}

/**
 * Taken from the settings hook, so that the two cannot drift apart when the mutation changes.
 */
type UpdateSettings = ReturnType<typeof useAbandonCartSettings>['updateSettings'];

/** Saves all that the form holds, switches the offer on or off, and leaves for the listing's marketing. */
function useSaveOffer(
  listingId: string,
  offer: AbandonCartOffer,
  wasActive: boolean,
  updateSettings: UpdateSettings,
) {
  const { amountOff, days } = offer;
  // canSaveOffer measures the trimmed note as well, so the text that was checked is the text that
  // is sent.
  const note = offer.note.trim();
  // Both events carry the same details, with the days as text: 7 becomes "7".
  const details = { amountOff, expireDays: String(days), listingId, note, promocodeId: 0 };

  // An undefined argument selects the default, wasActive, whereas an explicit false is kept. That
  // is how one function serves updating, activating and deactivating.
  const send = useRenewedSave(async (isActive: boolean = wasActive) => {
    const input = {
      listingId,
      promoCodeAmountOff: amountOff,
      promoCodeAmountOffType: AmountOffType.Percent,
      promoCodeDaysExpiresIn: days,
      message: note,
      isActive,
    };
    // True means that nothing was refused. The save below leaves the form only in that case.
    return !tellRefusal(await updateSettings({ variables: { input } }));
  });

  // The question whether the screen is in front is put after the request has ended, because the
  // host may have moved on in the meantime. After a refusal the form stays open with its edits
  // intact.
  async function save(isActive: boolean | undefined, isInFront: () => boolean) {
    if ((await send(isActive)) && isInFront()) await openMarketingTab(listingId);
  }

  // The event is recorded before the request, so it counts presses, including updates and saves
  // that are then refused.
  const [activate, isActivating] = useSubmit((isInFront) => {
    SegmentService.client?.hostPressedActivateAbandonCartDiscount(details);
    // An update leaves alone whether it is on: that may have been changed elsewhere.
    return save(wasActive ? undefined : true, isInFront);
  });
  // The current field values go along with the false, so edits that were not saved before are
  // stored by deactivating, too.
  const [deactivate, isDeactivating] = useSubmit((isInFront) => {
    SegmentService.client?.hostPressedDeactivateAbandonCartDiscount(details);
    return save(false, isInFront);
  });

  return { activate, deactivate, isSaving: isActivating || isDeactivating };
}

const LINE_HEIGHT = 24;
const LABEL_HEIGHT = 18;
/**
 * One line of text with the medium spacing above and below it.
 */
const CHOICE_HEIGHT = LINE_HEIGHT + 2 * verticalSpacing.medium;
/**
 * In the order of the form: two selectors, then the note, whose height matches styles.note. The
 * page would jump on loading if these differed from the real fields.
 */
const FIELDS = [CHOICE_HEIGHT, CHOICE_HEIGHT, moderateScale(120)];

const AbandonCartFormSkeleton = () =>
  FIELDS.map((height, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
    <View key={index} style={styles.field}>
      <SkeletonLoader width="40%" height={LABEL_HEIGHT} style={[styles.bar, styles.label]} />
      <SkeletonLoader height={height} style={styles.bar} />
    </View>
  ));

/**
 * The label's margin makes up for its bar being lower than a line of text: (24 - 18) / 2 gives 3
 * above and 3 below, 24 in all.
 */
const styles = StyleSheet.create({
  // What is changed during a save would be lost.
  held: { pointerEvents: 'none' },
  // High enough for the whole placeholder, however narrow the phone.
  note: { height: moderateScale(120) },
  danger: { color: colors['red-500'] },
  field: { gap: verticalSpacing.small, paddingVertical: verticalSpacing.midLarge },
  bar: { borderRadius: radius.sm },
  label: { marginVertical: (LINE_HEIGHT - LABEL_HEIGHT) / 2 },
});
