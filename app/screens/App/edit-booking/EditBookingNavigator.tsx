import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, DoubleTapGuard, TextArea } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { ChangeLayout } from './ChangeLayout';
import { EditBookingHostDiscountScreen } from './EditBookingHostDiscountScreen';
import type { EditBookingRoutes } from './EditBookingRoutes';
import { EditBookingScreen } from './EditBookingScreen';
import { EditSpecialOffer } from './EditSpecialOffer';
import { EditStatusSheet } from './EditStatusSheet';
import { Nevermind } from './Nevermind';
import { MoneyInShort } from './pricing/MoneyInShort';
import { EditBookingGoogleApplePay } from './review/EditBookingGoogleApplePay';
import { EditBookingReviewChangesScreen } from './review/EditBookingReviewChangesScreen';
import { useChangeToSend } from './useChangeToSend';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditBookingScreen: {
      bookingId: number;
      /** Where the flow begins, in place of its first step. */
      screen?: keyof EditBookingRoutes;
      /** Hears, once the flow is done, whether the booking was changed in it. */
      backAction?: (changed: boolean) => void;
      isSpecialOfferEdit?: boolean;
      isFromRefund?: boolean;
      isRescheduleFlow?: boolean;
    };
  }
}

const Stack = createNativeStackNavigator<EditBookingRoutes>();

/** The change of one booking, from its first edit to the answer. */
export function EditBookingNavigator({ route }: ScreenProps<'EditBookingScreen'>) {
  const { bookingId, backAction, isSpecialOfferEdit, isFromRefund, isRescheduleFlow } = route.params;

  return (
    <EditBookingContext bookingId={String(bookingId)} backAction={backAction} isFromRefund={isFromRefund}>
      <Stack.Navigator
        {...flowStackDefaults}
        initialRouteName={isSpecialOfferEdit ? 'EditSpecialOfferScreen' : 'EditBookingScreen'}
      >
        <Stack.Screen
          name="EditBookingScreen"
          component={EditBookingScreen}
          initialParams={{ isRescheduleFlow }}
        />
        <Stack.Screen name="EditSpecialOfferScreen" component={EditSpecialOffer} />
        <Stack.Screen name="EditBookingConfirmScreen" component={EditBookingConfirmScreen} />
        <Stack.Screen name="EditBookingHostDiscountScreen" component={EditBookingHostDiscountScreen} />
        <Stack.Screen name="EditBookingReviewChangesScreen" component={EditBookingReviewChangesScreen} />
      </Stack.Navigator>
      <EditStatusSheet />
    </EditBookingContext>
  );
}

/**
 * The first step has the name of the flow's own route. Whoever names a booking means the flow, and the app's stack
 * answers: or a second press on the button that opens it would lead from its review to its first step.
 */
function leaveFlowToApp<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  const rules = stackDefaults.UNSTABLE_router(router);
  return {
    ...rules,
    getStateForAction(state, action, options) {
      const { params } = (action.payload ?? {}) as { params?: object };
      if (action.type === 'NAVIGATE' && params && 'bookingId' in params) return null;
      return (rules.getStateForAction ?? router.getStateForAction)(state, action, options);
    },
  };
}

const flowStackDefaults = { ...stackDefaults, UNSTABLE_router: leaveFlowToApp };

/** A few words to the other side, with which the change goes out. */
function EditBookingConfirmScreen() {
  const edit = useEditBookingContext();
  const { booking, currentUserIsHost, specialOfferPrice, editInProgress } = edit;
  const { price, pass, paysByWallet, isUnpriced, send } = useChangeToSend();
  const [note, setNote] = useState(edit.courtesyNote ?? '');
  const isTyping = useIsTyping();
  const otherSide = currentUserIsHost ? 'guest' : 'host';
  const isEmpty = !note.trim();
  const isOffer = currentUserIsHost && specialOfferPrice !== undefined;

  // Kept for whoever goes back to look at the change once more.
  const keepNote = useEffectEvent(() => edit.setCourtesyNote(note));
  useEffect(() => () => keepNote(), []);

  function submit() {
    Keyboard.dismiss();
    if (!currentUserIsHost) {
      SegmentService.client?.guestSubmittedSendRequestWithNote({
        bookingId: booking?.id,
        enteredNote: note,
        ...pass,
      });
    }
    send(note);
  }

  return (
    <ChangeLayout
      title={`Leave a courtesy note to your ${otherSide}`}
      footer={
        <>
          {/* An offer has a price of its own. */}
          {!isOffer && <MoneyInShort change={price} />}
          {paysByWallet ? (
            <View {...outOfReach(isEmpty)} style={isEmpty && styles.idle}>
              <EditBookingGoogleApplePay price={price} reason={note} />
            </View>
          ) : (
            // A note that was kept makes it ready at once.
            <DoubleTapGuard>
              <Button
                preset="fullWidthPrimary"
                text={isOffer ? 'Send updated offer' : 'Send change request'}
                disabled={isEmpty || isUnpriced}
                loading={editInProgress}
                onPress={submit}
              />
            </DoubleTapGuard>
          )}
          {!isTyping && <Nevermind />}
        </>
      }
    >
      <TextArea
        preset="filledSoft"
        accessibilityLabel={`Your note to your ${otherSide}`}
        placeholder={`Let your ${otherSide} know why you're making changes to the reservation.`}
        value={note}
        onChangeText={setNote}
        editable={!editInProgress}
        inputStyle={styles.note}
      />
    </ChangeLayout>
  );
}

const styles = StyleSheet.create({
  note: { height: 160, paddingVertical: presets[3] },
  // A phone knows no `inert`.
  idle: { opacity: 0.5, pointerEvents: 'none' },
});
