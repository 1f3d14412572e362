/*
 * Holds the route, the screen and the requests for changing one saved card. The container takes
 * the card from the route params and passes `leave` down as onDone; the screen keeps the tick and
 * the error text; useChangeCard sends the mutation, updates the cards in userStore and then
 * reports back. An answer that arrives after a sign-out is dropped. A failed deletion is checked
 * against a freshly loaded list before it counts as a failure.
 */
import { colors, LinearGradient, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Button,
  Checkbox,
  DoubleTapGuard,
  ErrorComponent,
  horizontalSpacing,
  LagunexSvg,
  Loader,
  ScreenLayout,
  useSubmit,
} from '@/components';
import type {
  RemovePaymentSourceMutation,
  RemovePaymentSourceMutationVariables,
  SetDefaultPaymentSourceMutation,
  SetDefaultPaymentSourceMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import type { ScreenProps } from '@/core/navigation/routes';
import { endRefusedSession } from '@/core/session/endRefusedSession';
import { userStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { describeExpiry } from '@/domain/payments/cards/describeExpiry';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';

/**
 * Merges this route into the shared map of routes, so that its params are typed where the screen
 * is declared. Callers that navigate here must pass the callback, even an empty one.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    UpdatePaymentInfo: {
      paymentMethod: CheckoutPaymentMethod;
      /** Called once the card has changed or gone. */
      onNavigateBack: () => void;
      from?: string;
      bookingId?: string | number | null;
    };
  }
}

export function UpdatePaymentInfoContainer({ navigation, route }: ScreenProps<'UpdatePaymentInfo'>) {
  const { paymentMethod, onNavigateBack } = route.params;

  // The opener hears of the change first, while this screen is still in place, and then the screen
  // goes.
  function leave() {
    onNavigateBack();
    navigation.goBack();
  }

  return <UpdatePaymentInfo card={paymentMethod} onDone={leave} />;
}

type UpdatePaymentInfoProps = { card: CheckoutPaymentMethod; onDone(): void };

/** Where a saved card becomes the default one, or is deleted. */
function UpdatePaymentInfo({ card, onDone }: UpdatePaymentInfoProps) {
  const { width } = useWindowDimensions();
  const [errorMsg, setErrorMsg] = useState('');
  // A draft of the tick, started from the card as it was when the screen opened. The server hears
  // of it only through Save.
  const [isDefault, setIsDefault] = useState(!!card.isDefault);
  const { onSubmitSetDefault, onSubmitDelete, isRunning } = useChangeCard(card.id, {
    onDone,
    onFailure: setErrorMsg,
  });

  // There is a request to make a card the default but none to take that away, so the box is
  // disabled for the default card. Its tick stays true, which equals the card's flag, and Save
  // stays disabled with it. For another card, ticking makes the two differ and enables Save.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Edit payment method"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <Loader transparent loading={isRunning} />
      {!!errorMsg && (
        <ErrorComponent
          errorText={errorMsg}
          onClick={() => setErrorMsg('')}
          width={width - 2 * horizontalSpacing.midLarge}
          containerStyle={styles.error}
        />
      )}
      <CardFace card={card} />
      <Touchable
        role="checkbox"
        aria-checked={isDefault}
        // Only another card can take its place.
        disabled={card.isDefault}
        onPress={() => setIsDefault(!isDefault)}
        style={[styles.choice, card.isDefault && styles.disabled]}
      >
        <Checkbox isSquare selected={isDefault} />
        <Text style={styles.words}>Set as default?</Text>
      </Touchable>
      <Button text="Save" disabled={isDefault === !!card.isDefault} onPress={onSubmitSetDefault} />
      <DoubleTapGuard>
        <Button preset="fullWidthGhost" text="Delete" textStyle={styles.delete} onPress={onSubmitDelete} />
      </DoubleTapGuard>
    </ScreenLayout>
  );
}

/** A saved card as it lies in the wallet. */
function CardFace({ card }: { card: CheckoutPaymentMethod }) {
  // The number line joins the last four digits and the brand in capitals: "4444" and "mastercard"
  // give "•••• 4444 (MASTERCARD)".
  return (
    <LinearGradient
      colors={[colors['accent-500'], colors['accent-800'], colors['accent-950']]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <LagunexSvg icon={getCardLagunexIcon(card)} width={56} height={36} style={styles.brand} />
      <View>
        <Text weight="semibold" color="text-on-inverse-secondary">
          Card number
        </Text>
        <Text preset="title-4" color="white">
          {`•••• ${card.last4} (${card.brand?.toUpperCase()})`}
        </Text>
      </View>
      <Text preset="subheadline" color="text-on-inverse-secondary">
        {describeExpiry(card)}
      </Text>
    </LinearGradient>
  );
}

// This module itself signs out somebody whose session has ended. The time limit is for Android, which would otherwise
// wait for ever behind a loader.
const options = {
  ...ownErrors,
  context: { ...ownErrors.context, skipSessionExpiry: true, timeoutMs: 30_000 },
};

type Change = 'makeDefault' | 'remove';

/**
 * A finished try calls one of the two, or neither when the session has ended. onFailure is also
 * called with an empty string at the start of a try, to clear the last message.
 */
type Outcome = { onDone(): void; onFailure(message: string): void };

/** Makes a saved card the default, or deletes it. One request runs at a time, whichever it is. */
function useChangeCard(id: string, { onDone, onFailure }: Outcome) {
  const client = useApolloClient();
  // Making the same card the default twice ends in the same state, so this request can be repeated
  // when its answer is lost. The removal is sent by a plain mutation, and isGone settles what a
  // lost answer leaves open.
  const [sendDefault] = useRepeatableMutation(setDefaultPaymentSource, options);
  const [sendRemoval] = useMutation(removePaymentSource, options);
  // Carries the choice into the one shared submit. It is a ref because submit is called right
  // after it is set, when new state would not have arrived yet.
  const wanted = useRef<Change>('makeDefault');

  // The list is read from the store at this moment, not when the hook rendered, so cards that
  // changed during the request are kept. One pass sets this card's flag and clears the others,
  // which leaves a single default.
  function keepDefault() {
    const { paymentMethods, setPaymentMethods } = userStore.getState();
    setPaymentMethods(paymentMethods.map((card) => ({ ...card, isDefault: card.id === id })));
  }

  // The card is taken out at once, so the list is right when the guest gets back to it. The reload
  // is not awaited and corrects the default a little later.
  function forgetCard() {
    const { paymentMethods, setPaymentMethods } = userStore.getState();
    setPaymentMethods(paymentMethods.filter((card) => card.id !== id));
    // Another card may be the default now, and only the server knows which.
    void getUserPaymentMethods(client);
  }

  /** Whether the card is gone after all: only the answer may have been lost, now or the last time. */
  async function isGone() {
    // The reload has to finish before the store is read, since the answer is taken from the store.
    // With the old list the card would still be found.
    await getUserPaymentMethods(client);
    return !isStillSaved({ id }, userStore.getState().paymentMethods);
  }

  const [submit, isRunning] = useSubmit(async () => {
    const isRemoval = wanted.current === 'remove';
    // Has to be taken before the request is sent, so that a sign-out during the wait is noticed.
    const hasSignedOut = watchSession();
    const answer = await (isRemoval ? sendRemoval : sendDefault)({ variables: { data: { id } } });
    if (hasSignedOut()) return;
    const { done, message = getErrorMessage(undefined) } = readMutationAnswer(answer);
    // The list is loaded only for a removal that did not report success and was not refused for
    // its session. If the card is missing from it, a lost answer or an earlier try has already
    // done the work, and that counts as done. If the card is there, the server's message is shown.
    const isDone = done || (isRemoval && message !== UNAUTHENTICATED && (await isGone()));
    // isGone waits for the network as well, so the session is asked about again before the store
    // is touched.
    if (hasSignedOut()) return;
    if (isDone) {
      if (isRemoval) forgetCard();
      else keepDefault();
      onDone();
    } else if (message === UNAUTHENTICATED) {
      // A refused session gets no message on this screen, as ending the session takes over from
      // here.
      await endRefusedSession();
    } else onFailure(message);
  });

  // Builds the two press handlers. A press during a running request is ignored before it can
  // change `wanted` or wipe the message.
  const start = (change: Change) => () => {
    if (isRunning) return;
    wanted.current = change;
    // The last failure says nothing of this try.
    onFailure('');
    submit();
  };
  return { onSubmitSetDefault: start('makeDefault'), onSubmitDelete: start('remove'), isRunning };
}

/**
 * Both mutations ask for the same two fields, which is what lets one readMutationAnswer call
 * handle either answer.
 */
const setDefaultPaymentSource: TypedDocumentNode<
  SetDefaultPaymentSourceMutation,
  SetDefaultPaymentSourceMutationVariables
> = gql`
  mutation setDefaultPaymentSource($data: SetDefaultPaymentSourceInput!) {
    setDefaultPaymentSource(data: $data) {
      status
      message
    }
  }
`;

const removePaymentSource: TypedDocumentNode<
  RemovePaymentSourceMutation,
  RemovePaymentSourceMutationVariables
> = gql`
  mutation removePaymentSource($data: RemovePaymentSourceInput!) {
    removePaymentSource(data: $data) {
      status
      message
    }
  }
`;

/**
 * `disabled` dims the whole row, label included, when the card already is the default.
 */
const styles = StyleSheet.create({
  content: { gap: presets[3] },
  error: { flexGrow: 0, marginVertical: 0, borderRadius: radius.sm },
  choice: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 48 },
  disabled: { opacity: 0.5 },
  words: { flexShrink: 1 },
  delete: { color: colors['text-danger'] },
  card: {
    // As high as a real card, or higher where the letters are large.
    minHeight: 200,
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    padding: presets[4],
    borderRadius: radius.lg,
    boxShadow: shadows.floating,
  },
  brand: { alignSelf: 'flex-end' },
});
