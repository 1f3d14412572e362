/*
 * Takes the terms of a new promo code, cleans them as they are typed and saves them. A save is
 * reported, checked against the clock, and then either handed unsaved to the screen named in
 * `screenToNavigateOnSave` or sent to the server. A refusal comes back to the name field, while a
 * created code goes to `leaveWithPromoCode`, which picks the next screen by the flow. The limits
 * are kept as text while they are edited and become numbers only on saving.
 */
import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { addMonths, endOfDay, parseISO } from 'date-fns';
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FormSelector } from '@/components/form/rows/FormSelector';
import { FormText } from '@/components/form/rows/FormText';
import { useSubmit } from '@/components/form/useSubmit';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { outOfReach } from '@/components/frames/outOfReach';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { toDayText, toLocalIsoTime } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showError } from '@/core/toast/showError';
import { fansStoreStore } from '@/domain/hosting/fansStore';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { StepHeading } from '@/screens/App/host/promo-codes/featured/StepHeading';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';
import { ExpirationField } from './ExpirationField';
import { useCreatePromoCode } from './useCreatePromoCode';

const limitInput = {
  placeholder: 'Enter value between 1 - 1000',
  keyboardType: 'number-pad',
} as const;

export function CreatePromoCodeScreen(props: NativeStackScreenProps<PromoCodesRoutes, 'CreatePromoCode'>) {
  const {
    selectedListingId,
    isFeaturedPromoFlow,
    screenToNavigateOnSave,
    minDaysAway = 0,
    title,
  } = props.route.params;
  // The choice is kept as an index into this list, so the same index means another discount in
  // another flow: 0 is 5% among all, but 10% among those for everyone.
  const discounts = discountOptionsFor(props.route.params);
  const scroll = useRef<ScreenScrollHandle>(null);
  const createPromoCode = useCreatePromoCode();

  const [name, setName] = useState('');
  const [discountIndex, setDiscountIndex] = useState(0);
  const [perGuest, setPerGuest] = useState('1');
  const [inAll, setInAll] = useState('');
  // One month ahead, worked out on the first render alone. `addMonths` stays within the shorter
  // month, so January 31 gives the last day of February.
  const [expiryDay, setExpiryDay] = useState(() => toDayText(addMonths(new Date(), 1)));
  const [refusal, setRefusal] = useState<string>();
  // Guests and hosts read the day alone, so the code is good until it ends.
  const expiry = endOfDay(parseISO(expiryDay));

  const [save, isSaving] = useSubmit(async (isInFront) => {
    setRefusal(undefined);
    const terms = {
      name: `${PREFIX}${name}`,
      discountPercent: discounts[discountIndex]?.value ?? 0,
      expirationDate: toLocalIsoTime(expiry),
      maxRedemptions: Number(inAll),
      redemptionRuleLimit: Number(perGuest),
    };
    SegmentService.client?.hostPressedSavePromoCode({
      amountOff: terms.discountPercent,
      expireDate: expiryDay,
      listingId: selectedListingId,
      maxRedemption: terms.maxRedemptions,
      redemptionRuleLimit: terms.redemptionRuleLimit,
      promoCodeName: terms.name,
    });
    // The day was chosen earlier, and the form may have stayed open beyond its end. So the clock
    // is read again at the press.
    if (expiry <= new Date()) {
      showError('The expiration date has passed. Please choose a later one.');
      return;
    }
    // Nothing has been created on this path: `promo` holds the bare terms, without an id.
    if (screenToNavigateOnSave) {
      RootNavigation.dispatch(CommonActions.navigate(screenToNavigateOnSave, { promo: terms }));
      return;
    }

    const outcome = await createPromoCode({ ...terms, listingId: selectedListingId });
    if (outcome.promo) {
      if (isInFront()) leaveWithPromoCode(props, outcome.promo);
      else props.navigation.goBack();
    }
    // The field with the message is near the top and may be out of sight, as the button stays in
    // the footer.
    if (outcome.refusal) {
      setRefusal(outcome.refusal);
      scroll.current?.scrollToPosition(0, 0);
    }
  });

  return (
    <ScreenLayout
      title={isFeaturedPromoFlow ? undefined : (title ?? 'New promo code')}
      titlePreset="title-2"
      addHorizontalSpacing
      useKeyboardAvoidingView
      applyBottom
      scrollViewRef={scroll}
      footer={
        <LinedFooter style={styles.footer}>
          <Button
            preset="fullWidthPrimary"
            text="Save code"
            loading={isSaving}
            disabled={!name || !isLimit(perGuest) || !isLimit(inAll)}
            onPress={save}
          />
        </LinedFooter>
      }
    >
      {/* What is typed now would not be what is being saved. */}
      <View {...outOfReach(isSaving)} style={isSaving && styles.held}>
        {isFeaturedPromoFlow && <StepHeading step={1} title="Create a new code for the promotion" />}
        <FormText
          label="Code name"
          description={`All Host created promo codes start with "${PREFIX}"`}
          prefix={PREFIX}
          placeholder="OASIS20"
          autoCapitalize="characters"
          autoCorrect={false}
          value={name}
          onChangeText={(text) => setName(cleanName(text))}
          errorMessage={refusal}
          showDivider
        />
        <FormSelector
          label="Discount amount"
          title="Set a discount"
          value={discounts[discountIndex]?.label ?? ''}
          selectorData={discounts}
          selectedIndex={discountIndex}
          onSave={setDiscountIndex}
          showDivider
        />
        <FormText
          {...limitInput}
          label="Max redemptions per user"
          value={perGuest}
          onChangeText={(text) => setPerGuest(cleanLimit(text))}
          showDivider
        />
        <ExpirationField
          listingId={selectedListingId}
          expiry={expiry}
          minDaysAway={minDaysAway}
          onSave={setExpiryDay}
        />
        <FormText
          {...limitInput}
          label="Redemption limit"
          value={inAll}
          onChangeText={(text) => setInAll(cleanLimit(text))}
        />
      </View>
    </ScreenLayout>
  );
}

const STEP = 5;

/**
 * Twenty steps, from 5% to 100%. Cutting off the first and the last below leaves 10% to 95%.
 */
const ALL = Array.from({ length: 100 / STEP }, (_, index) => {
  const value = (index + 1) * STEP;
  return { value, label: `${value}% discount` };
});

/** The discounts of a code that everyone sees on the listing: worth a look, and never a free stay. */
const FOR_EVERYONE = ALL.slice(1, -1);

type Flow = { isFeaturedPromoFlow?: boolean; minDiscount?: number };

/**
 * The shorter list depends on `minDiscount` being exactly 10. Other values leave all the discounts
 * on offer.
 */
const discountOptionsFor = ({ isFeaturedPromoFlow, minDiscount }: Flow) =>
  isFeaturedPromoFlow || minDiscount === 10 ? FOR_EVERYONE : ALL;

const PREFIX = 'H-';
// No input has a `maxLength`: it would cut what is pasted before it has been cleaned, and "1,000" would be 100.
const NAME_LENGTH = 12;
const LARGEST_LIMIT = 1000;

/**
 * Capitals come first, since the filter would drop small letters. The cut comes last, so that only
 * characters that stay are counted: "summer-20!" becomes "SUMMER20".
 */
const cleanName = (text: string) =>
  text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, NAME_LENGTH);

/**
 * "1,000" gives "1000", "5000" is held at "1000" and "007" becomes "7". Empty text stays empty,
 * where `Number` would have put a 0 into the field.
 */
function cleanLimit(text: string) {
  const digits = text.replace(/\D/g, '');
  return digits && `${Math.min(Number(digits), LARGEST_LIMIT)}`;
}

/**
 * Empty text counts as 0 and fails, as does a typed "0", which `cleanLimit` lets through. Either
 * one keeps the save button disabled.
 */
const isLimit = (text: string) => Number(text) >= 1 && Number(text) <= LARGEST_LIMIT;

/** Goes on to where the new code is wanted. The form leaves the stack: going back must not offer to save it again. */
function leaveWithPromoCode(
  { navigation, route: { params } }: NativeStackScreenProps<PromoCodesRoutes, 'CreatePromoCode'>,
  promo: ListingPromocode,
) {
  const { selectedListingId } = params;

  // The first flow that matches wins. For the fans, the code is stored before their message screen
  // opens, as that gets only the listing's id.
  if (params.isFansPromoFlow) {
    fansStoreStore.getState().change(selectedListingId, { promoCode: promo });
    navigation.goBack();
    RootNavigation.navigate('FansPromoMessage', { listingId: selectedListingId });
  } else if (params.isFeaturedPromoFlow) {
    const listingId = selectedListingId;
    // `replace` puts the message screen in the place of the form.
    navigation.replace('FeaturedPromoCodeMessage', { selectedListingId, listingId, promo, isNewPromo: true });
  } else if (params.goBackToPreviousScreen) {
    // The parent goes back, which leaves the promo codes altogether and not just the form.
    navigation.getParent()?.goBack();
  } else {
    // Set before the list shows, whose sheet announces the code it finds in this store. `popTo`
    // returns to a list that is already in the stack, or else puts one in the form's place.
    hostAnalyticsStore.getState().setLatestLivePromoCode(promo);
    navigation.popTo('PromoCodesList', { selectedListingId });
  }
}

const styles = StyleSheet.create({
  footer: { paddingBottom: presets[3] },
  held: { pointerEvents: 'none' },
});
