/*
 * Leads a host through three steps to decline a booking request: a warning, a reason and a message
 * to the guest. The steps live in an inner stack and take no route params. What they share, above
 * all the chosen reason, sits in the outer component and reaches them through a context. Only the
 * last step talks to the server, and once it succeeds it calls `afterChange` and opens the host's
 * home. Until then `leave` closes the whole flow with the request untouched.
 */
import { StackActions, usePreventRemove } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { colors, presets } from 'korvane';
import { createContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ReasonSelect, Text, TextArea, UserAvatar, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { openHostHome } from '@/core/links/hostTargets';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { useHostFlow } from '@/domain/hosting/cancel-steps/useHostFlow';
import {
  type HostCancelRequestReservation,
  toHostCancelRequestReservation,
} from '@/domain/hosting/decline/toHostCancelRequestReservation';
import { LONGEST_DECLINE_NOTE, useDeclineReservation } from '@/domain/hosting/decline/useDeclineReservation';
import type { GuestPass } from '@/domain/passes/passFragments';
import { DeclineScreen } from './DeclineScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsHostDeclineReservation: {
      /**
       * Typed as the input of the converter, so a caller may pass whatever
       * `toHostCancelRequestReservation` accepts.
       */
      reservation: Parameters<typeof toHostCancelRequestReservation>[0];
      guestPass?: GuestPass | null;
      /** Called once the request is declined. */
      afterChange?: () => void;
    };
  }
}

/**
 * No step has params, since they read their data from the context.
 */
type DeclineRoutes = { Landing: undefined; SelectReason: undefined; SendMessage: undefined };
type DeclineProps<Name extends keyof DeclineRoutes> = NativeStackScreenProps<DeclineRoutes, Name>;

const Stack = createNativeStackNavigator<DeclineRoutes>();
const screenOptions = { ...stackDefaults.screenOptions, animation: 'slide_from_right' } as const;

/** Declines a request over whole screens, where no sheet fits. */
export function ReservationDetailsHostDeclineReservation({
  route,
  navigation,
}: ScreenProps<'ReservationDetailsHostDeclineReservation'>) {
  const { guestPass, afterChange } = route.params;
  const reservation = toHostCancelRequestReservation(route.params.reservation);
  const booking_id = Number(reservation.id);
  // Kept above the inner stack, so the reason outlives the steps. A host who goes back from the
  // message still finds it chosen.
  const [state, setState] = useState<DeclineState>({ booking_id });

  // Closes the whole flow from any step that calls it, by going back on the outer stack or, when
  // the flow is that stack's first screen, by opening the reservation.
  function leave() {
    // Asked of the outer navigation, since a step of the inner one can always go back.
    if (navigation.canGoBack()) return navigation.goBack();
    const details = { bookingId: booking_id, isHost: true, afterChange };
    // Replacing, not pushing, keeps the decline flow from lying beneath the reservation, where
    // going back would return to it.
    navigation.dispatch(StackActions.replace('ReservationDetails', details));
  }

  return (
    <DeclineReservation value={{ reservation, guestPass, state, setState, afterChange, leave }}>
      <Stack.Navigator {...stackDefaults} screenOptions={screenOptions} initialRouteName="Landing">
        <Stack.Screen name="Landing" component={Landing} />
        <Stack.Screen name="SelectReason" component={SelectReason} />
        <Stack.Screen name="SendMessage" component={SendMessage} />
      </Stack.Navigator>
    </DeclineReservation>
  );
}

type DeclineState = {
  booking_id: number;
  /** The label of the chosen reason. */
  decline_reason?: string;
};

/**
 * What the outer component hands to the steps. The `tracked` value that they also read isn't part
 * of it and comes from `useHostFlow`.
 */
type DeclineFlow = {
  reservation: HostCancelRequestReservation;
  guestPass?: GuestPass | null;
  state: DeclineState;
  setState(state: DeclineState): void;
  afterChange?: () => void;
  /** Leaves the request as it is. */
  leave(): void;
};

/**
 * The default is undefined, so a step drawn outside the provider has no flow to read.
 */
const DeclineReservation = createContext<DeclineFlow | undefined>(undefined);
const useDeclineReservationContext = () => useHostFlow(DeclineReservation);

function Landing({ navigation }: DeclineProps<'Landing'>) {
  const { reservation, tracked, leave } = useDeclineReservationContext();
  const { user, host_will_earn, poolPrivate } = reservation;
  // The pool's country decides how the amount is written. For 85 and US it reads $85.
  const earnings = Localization(poolPrivate?.country_code).formatCurrency(host_will_earn);

  // The sentence about earnings depends on `host_will_earn > 0`. At 0 the expression is false,
  // which React draws as nothing, and only the warning about penalties remains.
  return (
    <DeclineScreen
      preset="fixed"
      headerLeftPress={leave}
      footer={
        <View>
          <Button
            preset="fullWidthSummerSun"
            text="Decline"
            onPress={() => {
              // The optional call skips tracking when there is no client, and the step forward
              // happens all the same.
              SegmentService.client?.hostPressedContinueDecline(tracked);
              navigation.navigate('SelectReason');
            }}
          />
          <Button
            preset="fullWidthBare"
            text="Nevermind"
            textStyle={{ color: colors['accent-950'] }}
            onPress={() => {
              SegmentService.client?.hostPressedNevermindDecline(tracked);
              leave();
            }}
          />
        </View>
      }
    >
      <View style={styles.question}>
        <UserAvatar size="l" profileImg={user.img_url} />
        <Text role="heading" weight="bold" style={[styles.title, styles.centred]}>
          Are you sure you want to decline?
        </Text>
        <Text preset="h5" weight="regular" style={styles.centred}>
          {/* A visit that a pass pays for earns nothing by itself. */}
          {host_will_earn > 0 && `You will miss out on ${earnings} from this reservation. `}
          Declining too many requests may result in penalties.
        </Text>
      </View>
    </DeclineScreen>
  );
}

const QUESTION = "What's your reason for declining?";

function SelectReason({ navigation }: DeclineProps<'SelectReason'>) {
  const { state, setState, tracked, leave } = useDeclineReservationContext();
  const { decline_reason } = state;

  // Next stays disabled until a reason is chosen. Only the label is stored, so the initial
  // selection is rebuilt from it as `{ label }`, and an empty state gives no selection.
  return (
    <DeclineScreen
      preset="fixed"
      footer={
        <View style={styles.choices}>
          <Button
            preset="halfWidthBare"
            text="Nevermind"
            textStyle={{ color: colors['accent-950'] }}
            onPress={() => {
              SegmentService.client?.hostPressedNevermindDecline(tracked);
              leave();
            }}
          />
          <Button
            preset="halfWidthSummerSun"
            text="Next"
            disabled={!decline_reason}
            onPress={() => {
              // The reason is added by hand to the tracked values, so this event carries the label
              // that was chosen when Next was pressed.
              SegmentService.client?.hostSelectedDeclineReason({
                ...tracked,
                reasonSelected: decline_reason,
              });
              navigation.navigate('SendMessage');
            }}
          />
        </View>
      }
    >
      <Text role="heading" preset="h3" text={QUESTION} />
      <ReasonSelect
        reasons={hostDeclineReservationReasons}
        initialReason={decline_reason ? { label: decline_reason } : undefined}
        accessibilityLabel={QUESTION}
        onSelect={({ label }) => setState({ ...state, decline_reason: label })}
      />
    </DeclineScreen>
  );
}

/**
 * The last step. It sends the reason from the shared state with the message typed here, and leaves
 * only after the server has accepted both.
 */
function SendMessage() {
  const { state, afterChange, tracked } = useDeclineReservationContext();
  // Local to this step, unlike the reason: going back removes the screen and the text with it.
  const [message, setMessage] = useState('');
  const [isDeclined, setDeclined] = useState(false);
  const decline = useDeclineReservation(tracked);

  const [submit, isSending] = useSubmit(async () => {
    // A falsy answer ends the attempt here. The step stays open with its text, so the host can
    // press Decline again, and `afterChange` isn't called.
    if (!(await decline(state.decline_reason, message))) return;
    afterChange?.();
    // Only marks the success. The submit is still running at this point, so the guard below would
    // hold the screen if the flow were left from here.
    setDeclined(true);
  });
  // What is sent can't be taken back, so nobody leaves before the answer.
  usePreventRemove(isSending && !isDeclined, () => {});
  // Runs after the render in which `isDeclined` has become true and the guard has let go, so
  // opening the host's home isn't stopped by it.
  useEffect(() => {
    if (isDeclined) openHostHome();
  }, [isDeclined]);

  // A message of spaces alone keeps Decline disabled, but trimming serves only that test: the text
  // is sent as typed, and the counter includes its spaces. The field is locked while sending, so
  // what is on screen matches what was sent.
  return (
    <DeclineScreen
      preset="scroll"
      footer={
        <Button
          preset="fullWidthSummerSun"
          text="Decline"
          loading={isSending}
          disabled={!message.trim()}
          onPress={submit}
        />
      }
    >
      <Text role="heading" preset="h3" text="Send a message to your guest" />
      <Text preset="h5" weight="regular">
        Let your guest know why you have to decline their reservation.
      </Text>
      <View>
        <TextArea
          hideLabel
          label="Your message"
          value={message}
          onChangeText={setMessage}
          editable={!isSending}
          maxLength={LONGEST_DECLINE_NOTE}
          placeholder="Let your guest know why..."
          inputStyle={styles.message}
        />
        <Text preset="h6" weight="regular" color={colors['text-secondary']} style={styles.count}>
          {message.length} / {LONGEST_DECLINE_NOTE}
        </Text>
      </View>
    </DeclineScreen>
  );
}

const styles = StyleSheet.create({
  question: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  title: { fontSize: 26 },
  centred: { textAlign: 'center' },
  choices: { flexDirection: 'row', justifyContent: 'space-between' },
  message: { height: 150 },
  count: { textAlign: 'right', paddingTop: 4 },
});
