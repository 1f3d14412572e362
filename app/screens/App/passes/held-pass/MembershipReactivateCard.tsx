/*
 * Lets a guest pay to bring back a pass, in a sheet that can't be swiped or tapped away while the
 * payment runs. `Form` asks `useRepairPrice` what is due, takes a card, and hands both to
 * `repairPass` inside `payOnce`. Success closes the sheet and then informs the caller; a failure
 * stays in the form with a message and a renewed price. The shared payment lock drives the
 * disabled states in both components.
 */
import { presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LoadFailure, LoadingText, type SheetHandle } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { useApolloClient } from '@/core/graphql/hooks';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { membershipStatusMap } from '@/domain/passes/guest-pass/membershipStatusMap';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';
import { TOO_LATE } from '@/domain/passes/usePassMonth';
import { PayingCard } from '@/domain/payments/cards/PayingCard';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { endsWithSeason } from '@/screens/App/passes/pass-checkout/shared/PassCancellationPolicy';
import { repairPass } from './repairPass';
import { useRepairPrice } from './useRepairPrice';

type Props = {
  sheetRef: Ref<SheetHandle>;
  item: GuestPass;
  /** The pass is paid for, and the screens know. */
  onSuccess(): void;
};

/** Brings a pass back that was cancelled, or that could not be paid for. */
export function MembershipReactivateCard({ sheetRef, item, onSuccess }: Props) {
  const sheet = useSheetHandle(sheetRef);
  // Read from the shared store, not from `Form`, because the sheet around the form has to be
  // locked as well.
  const isPaying = usePaymentLock((state) => state.isPaying);

  return (
    <CustomSheet
      sheetRef={sheet}
      // Whoever left now would not learn how it ended.
      enableGestureToClose={!isPaying}
      backdropPressBehavior={isPaying ? 'none' : 'close'}
      accessibilityLabel={membershipStatusMap[item.state]?.sheetTitle}
    >
      <Form
        item={item}
        onSuccess={() => {
          // Closed before the caller hears of it, as the caller may answer by presenting the next
          // sheet.
          sheet.current?.dismiss();
          onSuccess();
        }}
      />
    </CustomSheet>
  );
}

/** Mounted anew with each opening of the sheet, so that a card is chosen anew. */
function Form({ item, onSuccess }: Pick<Props, 'item' | 'onSuccess'>) {
  const client = useApolloClient();
  const isPaying = usePaymentLock((state) => state.isPaying);
  const [card, setCard] = useState<CheckoutPaymentMethod>();
  const [problem, setProblem] = useState('');
  // The pass as it was: by the time that the sheet leaves, it is paid for.
  const [pass, setPass] = useState(item);
  // Follows a newer `item` only while its state still has a sheet title. Once a payment makes the
  // pass active, the title and price shown stay those of the pass before. Setting state while
  // rendering is fine here: `pass` equals `item` on the next run, which ends the loop.
  if (pass !== item && membershipStatusMap[item.state]?.sheetTitle) setPass(item);

  // A state without an entry in the map gives an empty object, so title and action are `undefined`
  // and the form takes the reactivation wording.
  const { sheetTitle, action } = membershipStatusMap[pass.state] ?? {};
  const isActivation = action === 'activate';
  const due = useRepairPrice(pass, isActivation);
  const { price, lastDay, isTooLate, isLoading, problem: priceProblem, retry, findMonthNews } = due;

  // The whole attempt runs within `payOnce`, so the lock covers everything from the first check to
  // the handling of the outcome.
  const handleConfirm = () =>
    payOnce(async () => {
      if (!card) return;
      setProblem('');
      // The price passed on is the one on screen when the guest pressed, not one looked up
      // afterwards.
      const repair = await repairPass(client, pass, {
        paymentSourceId: String(card.id),
        price,
        findMonthNews,
      });
      if (repair.outcome === 'repaired') onSuccess();
      // An outcome that is neither "repaired" nor "failed" ends without a message, and the form
      // stays open.
      if (repair.outcome !== 'failed') return;
      setProblem(repair.message);
      // What is due may have changed with the failed attempt, so it is asked for again before the
      // guest can retry; the button stays disabled while that loads.
      retry();
    });

  // Replaces the whole form, so that no card can be chosen and nothing confirmed.
  if (isTooLate) {
    return (
      <ScreenLayout insideSheet leftIcon="None" title={sheetTitle} addHorizontalSpacing>
        <Text style={styles.form}>{TOO_LATE}</Text>
      </ScreenLayout>
    );
  }

  // For an activation the charge is mentioned only above zero. If the price can't be loaded,
  // `LoadFailure` takes the button's place, since nobody should confirm an unknown amount.
  return (
    <ScreenLayout insideSheet leftIcon="None" title={sheetTitle} addHorizontalSpacing>
      <View style={styles.form}>
        {isActivation ? (
          <Text preset="subheadline" color="secondary">
            Select a payment method to activate your Pass and start using your hours.
          </Text>
        ) : (
          !priceProblem && (
            <LoadingText preset="subheadline" color="secondary" loading={isLoading}>
              {`Select a payment method then confirm reactivation for ${formatPassAmount(pass, price, { appendCurrency: true })}.`}
            </LoadingText>
          )
        )}
        {isActivation && price > 0 && (
          <Text preset="subheadline" weight="bold">
            {`You will be charged ${formatPassAmount(pass, price)} now.`}
          </Text>
        )}
        <PayingCard
          card={card}
          onChange={setCard}
          disabled={isPaying}
          from={UserSavedAddPaymentMethodWalletEnteredFrom.PassManagement}
        />
        {!!problem && <FieldError message={problem} weight="bold" />}
        {lastDay && <Text preset="subheadline">{endsWithSeason(lastDay)}</Text>}
        {priceProblem ? (
          <LoadFailure message={priceProblem} onRetry={retry} />
        ) : (
          <Button
            preset="fullWidthBlue"
            text="Reactivate my Pass"
            // The guest has to read first what is due.
            disabled={!card || isLoading}
            loading={isPaying}
            onPress={() => void handleConfirm()}
          />
        )}
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ form: { gap: presets[4], paddingVertical: presets[3] } });
