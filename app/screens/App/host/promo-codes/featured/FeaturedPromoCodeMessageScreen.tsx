/*
 * Takes the host's message for a promo code, or none, and features the code on the listing. Both
 * buttons go through `send` to `useFeaturePromoCode`, which asks the server for the code featured
 * now, takes that off, activates the new one and tries to put the former back if that fails. Each
 * known result is noted in the client's cache on the way. The success sheet opens at the end, or a
 * message says whether guests may be left without a code.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { colors, presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  Button,
  ScreenLayout,
  type ScreenScrollHandle,
  type SheetHandle,
  TextArea,
  useSubmit,
} from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { tellRefusal, tellUndone, UNCERTAIN } from '@/core/toast/tellRefusal';
import {
  activateFeaturedPromoCode,
  type ListingPromocode,
} from '@/domain/hosting/promo-codes/promoCodeDocuments';
import type { FeaturedPromo } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';
import { FeaturedPromoSuccessSheet } from './FeaturedPromoSuccessSheet';
import { StepHeading } from './StepHeading';
import { trackedListingType } from './selectedListing';
import { askFeaturedPromo, noteFeaturedPromo, useStopFeaturing } from './useFeaturedPromo';

type Props = NativeStackScreenProps<PromoCodesRoutes, 'FeaturedPromoCodeMessage'>;

const LENGTH = { least: 10, most: 100 };
/** By then the keyboard has begun to rise. */
const SCROLL_DELAY_MS = 100;
const QUESTION = 'Add a short message that will appear to guests on your listing';

export function FeaturedPromoCodeMessageScreen({ route }: Props) {
  const { listingId, promo, isNewPromo = false } = route.params;
  const listingType = useListingType(listingId);
  const [text, setText] = useState('');
  // Length is judged without outer spaces, so blanks can't make up the 10 characters. This trimmed
  // text is also what gets sent.
  const message = text.trim();
  const scroll = useRef<ScreenScrollHandle>(null);
  const sheet = useRef<SheetHandle>(null);
  // `isRunning` blocks both buttons, while `isSkipping` decides which of the two shows that it is
  // loading.
  const { feature, isRunning, isSkipping } = useFeaturePromoCode({
    promo,
    listingId,
    isNewPromo,
    onFeatured: () => sheet.current?.present(),
  });

  function send(words?: string) {
    Keyboard.dismiss();
    feature(words);
  }

  return (
    <ScreenLayout
      addHorizontalSpacing
      scrollViewRef={scroll}
      footer={
        <LinedFooter>
          <Button
            preset="fullWidthPrimary"
            text="Done"
            disabled={message.length < LENGTH.least || isRunning}
            loading={isRunning && !isSkipping}
            onPress={() => send(message)}
          />
          <Button
            preset="fullWidthGhost"
            text="Skip"
            disabled={isRunning}
            loading={isRunning && isSkipping}
            textStyle={styles.skip}
            onPress={() => send()}
          />
        </LinedFooter>
      }
    >
      <StepHeading step={2} title={QUESTION} />
      <TextArea
        label={QUESTION}
        hideLabel
        placeholder={wordForSpace('We just renovated our pool! Book now and get 30% off', listingType)}
        maxLength={LENGTH.most}
        value={text}
        onChangeText={setText}
        onFocus={() => setTimeout(() => scroll.current?.scrollToEnd(), SCROLL_DELAY_MS)}
        inputStyle={styles.input}
      />
      <Text aria-live="polite" preset="subheadline-small" color="secondary" style={styles.counter}>
        {describeLength(message.length)}
      </Text>
      <FeaturedPromoSuccessSheet forwardRef={sheet} listingId={listingId} promo={promo} />
    </ScreenLayout>
  );
}

function describeLength(length: number) {
  if (length === 0) return '';
  const missing = LENGTH.least - length;
  // With 7 characters, 10 - 7 = 3 more are asked for; from 10 on the count is shown, as in
  // "10/100".
  return missing > 0 ? `At least ${missing} more characters required.` : `${length}/${LENGTH.most}`;
}

type Options = {
  promo: ListingPromocode;
  listingId: string;
  isNewPromo: boolean;
  onFeatured(): void;
};

/** Shows a code on its listing, with the host's message or without one, in place of the code before. */
function useFeaturePromoCode({ promo, listingId, isNewPromo, onFeatured }: Options) {
  const client = useApolloClient();
  const stopFeaturing = useStopFeaturing(listingId);
  const [activate] = useRepeatableMutation(activateFeaturedPromoCode);
  // A ref, since `submit` takes no text and a state set just before it would not be seen yet.
  // Undefined means that the host skipped the message.
  const message = useRef<string>(undefined);
  const [isSkipping, setIsSkipping] = useState(false);

  // Activates the former code again with its old text, and notes it in the cache only if the
  // server did so.
  async function putBack(former: FeaturedPromo) {
    const input = { promoCodeId: former.id, featureText: former.feature_text ?? undefined };
    const { done } = readMutationAnswer(await activate({ variables: { input } }));
    if (done) noteFeaturedPromo(client, listingId, former);
    return done;
  }

  const [submit, isRunning] = useSubmit(async (isInFront) => {
    const featureText = message.current;
    setIsSkipping(featureText === undefined);

    const listing = await askFeaturedPromo(client, listingId);
    // Without knowing the former code it could not be taken off or put back, so the run ends
    // before anything has changed.
    if (!listing) return void tellUndone({ done: false });
    const former = listing.featured_promo_code;
    noteFeaturedPromo(client, listingId, former);

    // Ends here, since the server would replace even a code that it refuses to take off.
    const removal = former && (await stopFeaturing(former.id));
    // With no former code there is no `removal`, and the run goes straight on. If the removal got
    // no clear answer, it may still take effect, so the host is told that the former code may be
    // gone.
    if (removal && !readMutationAnswer(removal).done)
      return tellFailure(removal, mayStillHappen(removal.error));

    const answer = await activate({ variables: { input: { promoCodeId: promo.id, featureText } } });
    const isDone = readMutationAnswer(answer).done;
    // The former code is put back only after a clear failure. If the activation may still happen,
    // putting it back could get in the way of the new code, so it counts as gone untried. A clear
    // refusal followed by a successful `putBack` gives false, and the host sees just the refusal.
    const isFormerGone = !isDone && !!former && (mayStillHappen(answer.error) || !(await putBack(former)));
    if (isDone)
      noteFeaturedPromo(client, listingId, {
        __typename: 'FeaturedPromoCode',
        id: promo.id,
        promo_code: promo.name,
        feature_text: featureText ?? null,
      });
    // Not awaited, so the host need not wait for it, and done after a failure too, since the
    // former code may have changed by then.
    void refreshHostListing(client, listingId);
    if (!isDone) return tellFailure(answer, isFormerGone);

    SegmentService.client?.hostAddedPromotionToListing({
      isNew: isNewPromo,
      expireDate: new Date(promo.expirationDate).toISOString(),
      amountOff: promo.discountPercent,
      listingId,
      globalListingType: trackedListingType(listingId),
      maxRedemption: promo.maxRedemptions,
      promocodeId: Number(promo.id),
      promoCodeName: promo.name,
    });
    // If the host has left the screen meanwhile, the code is featured and counted all the same,
    // but no sheet opens.
    if (isInFront()) onFeatured();
  });

  return {
    feature(text?: string) {
      // Has to be set before `submit`, which reads it once at its start; a later change does not
      // touch a run under way.
      message.current = text;
      submit();
    },
    isRunning,
    isSkipping,
  };
}

/** Says why a code is not shown and, where the former one may be gone, that guests may see none. */
function tellFailure(answer: Parameters<typeof readMutationAnswer>[0], isFormerGone: boolean) {
  if (!isFormerGone) return void tellRefusal(answer);
  // An answer without an error, or a refusal by the server, has a reason worth showing. After any
  // other error the outcome is unknown, and the text says that instead.
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  const message = isAnswered ? readMutationAnswer(answer).message : UNCERTAIN;
  tellUndone({ done: false, message }, 'Guests may see no promo code now');
}

const styles = StyleSheet.create({
  input: { height: 96 },
  counter: { paddingTop: presets[2] },
  skip: { color: colors['text-secondary'] },
});
