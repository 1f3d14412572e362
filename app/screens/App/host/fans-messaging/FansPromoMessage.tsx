/*
 * Composes a message with a promo code and sends it to the chosen fan groups. The draft lives in
 * the fans store under its listing, so it outlasts the screen, while fan counts and current codes
 * come from queries. Sending reads the groups from the store at the press; on success it shows a
 * toast, leaves the flow if the host is still there, and only then clears the draft. After a
 * refusal or a lost answer the draft stays for another try.
 */
import { parseISO } from 'date-fns';
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  LoaderType,
  LoadFailure,
  moderateScale,
  ScreenLayout,
  TextInput,
  useSubmit,
} from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { toLocalIsoTime } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { isAboutSame } from '@/core/navigation/isAboutSame';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { fansStoreStore, messageTo, useFansStore } from '@/domain/hosting/fansStore';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { useLoadPromoCodes } from '@/domain/hosting/promo-codes/useLoadPromoCodes';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { FansGroupPill } from './FansGroupPill';
import { FAN_GROUPS } from './fanGroups';
import { forChosenFans } from './forChosenFans';
import { type FanCounts, getFans } from './getFans';
import sendGroupMessageMutation from './sendGroupMessageMutation';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansPromoMessage: { listingId: string };
  }
}

/** The last step of a message to fans. */
export const FansPromoMessage = forChosenFans(MessageForm);

/**
 * The least is measured without surrounding spaces, so two blanks count as 0 and keep the button
 * disabled. The most is enforced by the field itself.
 */
const LENGTH = { least: 3, most: 250 };

/**
 * Has to stay a hoisted declaration, as it is wrapped above while the module loads.
 */
function MessageForm({ listingId }: { listingId: string }) {
  const { guestTypes, text: message = '' } = useFansStore(messageTo(listingId));
  const { data, loading, reload } = useQuery(getFans, {
    variables: { id: Number(listingId) },
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const fans = data?.myPool;
  // One value drives the button, the part that shows the code and the sending, so a code that
  // can't be used is held back in all three.
  const promo = useChosenPromo(listingId);
  const [send, isSending] = useSendToFans({ listingId, fans, promo, message });

  return (
    <ScreenLayout
      headerPreset="largeBold"
      breadcrumbTitle="Step 3/3"
      title="Add a short message for your Fans"
      addHorizontalSpacing
      loading={loading}
      loaderType={LoaderType.LoadingNoContent}
      error={!loading && !fans}
      errorComponent={<LoadFailure message="We couldn’t load your fans." onRetry={reload} />}
      footer={
        <LinedFooter>
          <Button
            preset="fullWidthPrimary"
            text="Send message"
            disabled={!promo || message.trim().length < LENGTH.least}
            loading={isSending}
            onPress={send}
          />
        </LinedFooter>
      }
    >
      <View style={styles.page}>
        <View style={styles.receivers}>
          <Text weight="bold">To:</Text>
          {FAN_GROUPS.filter((group) => guestTypes.includes(group)).map((group) => (
            <FansGroupPill key={group} type={group} total={fans?.[group] ?? 0} />
          ))}
        </View>
        <View>
          <TextInput
            accessibilityLabel="Your message"
            multiline
            numberOfLines={5}
            maxLength={LENGTH.most}
            textAlignVertical="top"
            autoCapitalize="sentences"
            placeholder={wordForSpace(
              'We just renovated our pool! Book now and get 30% off',
              readListingType(fans),
            )}
            value={message}
            onChangeText={(text) => fansStoreStore.getState().change(listingId, { text })}
            inputStyle={styles.input}
          />
        </View>
        <ChosenPromo promo={promo} />
      </View>
    </ScreenLayout>
  );
}

/** The code to send, as long as it is one of the listing's and can be used. */
function useChosenPromo(listingId: string) {
  const chosen = useFansStore((state) => messageTo(listingId)(state).promoCode);
  const { codes } = useLoadPromoCodes(listingId);
  // Where the codes did not load, the server judges.
  if (!codes) return chosen;
  // Looked up afresh instead of trusting the stored copy: a code that is used up after it was
  // chosen gives undefined, which disables sending and brings up the alert.
  return codes.find(({ id, isValid }) => id === chosen?.id && isValid);
}

/**
 * A refusal arrives as a status inside an ordinary answer, not as a failed request, so it has to
 * be checked for.
 */
const REFUSED = 'SEND_GROUP_MESSAGE_ERROR';

/**
 * Typed as strings so that includes takes any route's name, while satisfies still has the compiler
 * check that each entry is a real route.
 */
const STEPS: readonly string[] = [
  'FansChooseAudience',
  'FansChoosePromoCode',
  'FansPromoMessage',
] satisfies RouteName[];

/**
 * Matches the steps of this listing's message only. Steps of a message for another listing may lie
 * beneath in the stack, and must survive when this one leaves.
 */
const isStepTo =
  (listingId: string) =>
  ({ name, params }: { name: string; params?: object }) =>
    STEPS.includes(name) && isAboutSame(name, { listingId }, params);

type Draft = {
  listingId: string;
  fans: FanCounts | null | undefined;
  promo: ListingPromocode | undefined;
  message: string;
};

/** Sends a message to the chosen fans of a listing, and leaves for its marketing. */
function useSendToFans({ listingId, fans, promo, message }: Draft) {
  // Asked for while the message is being written, so that the answer is usually known by the time
  // of sending.
  const { currentSettings } = useAbandonCartSettings({ listingId, fetchPolicy: 'cache-and-network' });
  const [send] = useMutation(sendGroupMessageMutation, ownErrors);

  return useSubmit(async (isInFront) => {
    if (!promo) return;
    // This very array is kept for the comparison at the end, which tells by identity whether the
    // choice has been replaced since.
    const { guestTypes } = messageTo(listingId)(fansStoreStore.getState());
    // Tracked before the request, so it counts attempts, including those that are refused or lost.
    SegmentService.client?.fansComposeMessageCTAPressed({
      discountPercentage: promo.discountPercent,
      groupTypes: [...guestTypes],
      promoCode: promo.name,
      displayedNumberOfFans: fans?.total_fans,
      messageBlurb: message,
      promoCodeExpireDate: toLocalIsoTime(parseISO(promo.expirationDate)),
    });

    const data = { pool_id: listingId, promo_code_id: promo.id, message, group_types: [...guestTypes] };
    // The watch has to begin before the request. If the session ends during the wait, the answer
    // is dropped without a toast, navigation or change to the draft.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data } });
    if (hasSignedOut()) return;
    const result = answer.data?.sendGroupMessage;
    // Suggested only to a host who is known to lack it. The suggestion comes from below.
    const lacksCartOffer = currentSettings !== undefined && !currentSettings?.isActive;
    // Settings of null count as lacking the offer, undefined as not known. The toast moves to the
    // top when the suggestion is to come, so that they don't cover each other. Below, a missing
    // result or a refusal without words goes to the general handler, and a refusal with words is
    // shown as it is.
    const position = lacksCartOffer ? 'top' : 'bottom';
    if (!result || (result.status === REFUSED && !result.message)) return void tellRefusal(answer);
    if (result.status === REFUSED)
      return showToast({ type: ToastTypes.API_ERROR, text1: result.message ?? '', position });

    if (lacksCartOffer) sheetsStore.getState().setShowAbandonCartPrompt(true);
    // Adds up the chosen groups only: with 4 followers and 2 repeat guests chosen and 3 one timers
    // left out, the toast says 6. A missing count adds nothing.
    const total = guestTypes.reduce((sum, group) => sum + (fans?.[group] ?? 0), 0);
    // Shown even if the host has moved on in the meantime; only the leaving depends on this step
    // still being in front.
    showToast({ type: ToastTypes.FANS_SUCCESS, position, props: { total } });
    if (isInFront()) await whereabouts.leaveFlow(isStepTo(listingId), () => openMarketingTab(listingId));
    // Cleared last, since this step shows the choice. Whoever went back may have begun another message meanwhile.
    const latest = messageTo(listingId)(fansStoreStore.getState());
    const { change } = fansStoreStore.getState();
    // Text and choice are judged separately, so new words survive even where the groups are still
    // the same.
    if (latest.text === message) change(listingId, { text: undefined });
    // Once the first step has been opened again, it has stored a new array, and a late answer then
    // leaves that choice alone, even if it names the same groups.
    if (latest.guestTypes === guestTypes) change(listingId, { guestTypes: [], promoCode: undefined });
  });
}

/** What comes with the message, or the way back to choose it. */
const ChosenPromo = ({ promo }: { promo: ListingPromocode | undefined }) => (
  <View style={styles.part}>
    <Text role="heading" preset="headline">
      Your promo
    </Text>
    {promo ? (
      <PromoCodeListItem
        promo={promo}
        selected
        isShowingExpired={false}
        style={PromoCodeListingStyle.Boxed}
      />
    ) : (
      <>
        <Text role="alert" color="secondary">
          This promo code can no longer be used.
        </Text>
        <Button preset="smallPrimary" text="Choose another one" onPress={RootNavigation.goBack} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: presets[4], paddingTop: presets[1] },
  receivers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  input: { minHeight: moderateScale(150), marginHorizontal: 0 },
  part: { gap: presets[2] },
});
