import { presets } from 'korvane';
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle, Text } from '@/components';
import { IconRow } from '@/components/list/IconRow';
import { SheetFrame } from '@/components/sheet/parts/SheetFrame';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { SelectContacts } from './contacts/SelectContacts';
import { Header } from './Header';
import { type InviteMethod, useSendInvites } from './useSendInvites';
import { writeRsvpMessage } from './writeRsvpMessage';

enum InviteGuestsStep {
  SelectMethod,
  SelectContacts,
}

type Props = {
  /** The booking. */
  reservation: { id: string | number };
  /** Every place of its party is taken, perhaps only since the sheet has opened. */
  isFull?: boolean;
  /** The day of the booking in the listing's zone: "2027-07-04" or "Jul 4". */
  reservationDate?: string;
  /** Decimal hours of that day, by `toInvitedTime`. */
  reservationStartTime?: number;
  reservationEndTime?: number;
  /** Where it was opened, for the analytics. */
  enteredFrom: string;
  forwardRef: Ref<SheetHandle>;
  closeBottomSheet(): void;
  /** Called after each invitation that another app has taken, sent or not. The sheet may still be open. */
  onCompletion?(): void;
};

const TALL = ['90%'];

/** Brings friends into a booking: by a text message, or by a link through any other app. */
export function InviteGuestsSheet({
  reservation,
  isFull = false,
  reservationDate,
  reservationStartTime,
  reservationEndTime,
  enteredFrom,
  forwardRef,
  closeBottomSheet,
  onCompletion,
}: Props) {
  const [step, setStep] = useState(InviteGuestsStep.SelectMethod);
  const isChoosingContacts = step === InviteGuestsStep.SelectContacts;
  const showMethods = () => setStep(InviteGuestsStep.SelectMethod);

  const send = useSendInvites({
    id: reservation.id,
    isFull,
    rsvpMessage: writeRsvpMessage({
      date: reservationDate,
      startTime: reservationStartTime,
      endTime: reservationEndTime,
    }),
    enteredFrom,
    openContacts: () => setStep(InviteGuestsStep.SelectContacts),
    endStep: isChoosingContacts ? showMethods : closeBottomSheet,
    onCompletion,
  });

  function reset() {
    send.stop();
    showMethods();
  }

  return (
    <BottomSheet
      isModal
      rawContent
      forwardRef={forwardRef}
      wavePreset="waveOnly"
      backdropBehavior="close"
      accessibilityLabel="Invite friends"
      snapPoints={isChoosingContacts ? TALL : undefined}
      onRequestClose={isChoosingContacts ? showMethods : undefined}
      onDismiss={reset}
    >
      <Step step={step} onClosePress={closeBottomSheet}>
        {isChoosingContacts ? (
          <>
            <Header onBack={showMethods}>Add your friends</Header>
            <SelectContacts onSubmit={send.textTo} />
          </>
        ) : (
          <InviteMethods waitingFor={send.waitingFor} onChoose={(method) => send[method]()} />
        )}
      </Step>
    </BottomSheet>
  );
}

type StepProps = { step: InviteGuestsStep; onClosePress(): void; children: ReactNode };

/** The ways to invite take the room they need; the contacts scroll by themselves. */
function Step({ step, ...frame }: StepProps) {
  useSheetStep(step);
  return <SheetFrame {...frame} fitsContent={step === InviteGuestsStep.SelectMethod} />;
}

const METHODS = [
  { method: 'text', icon: 'ShareSms', title: 'Send a text' },
  { method: 'link', icon: 'ShareLink', title: 'Share invite link' },
  { method: 'contacts', icon: 'UserThree', title: 'Choose from contacts' },
] as const;

type InviteMethodsProps = { waitingFor?: InviteMethod; onChoose(method: InviteMethod): void };

/** How a friend is invited. */
const InviteMethods = ({ waitingFor, onChoose }: InviteMethodsProps) => (
  <View style={styles.step}>
    <Text role="heading" preset="h1" weight="bold" text="Invite friends!" />
    <View>
      {METHODS.map(({ method, icon, title }, index) => (
        <IconRow
          key={method}
          icon={icon}
          title={title}
          ruled={index > 0}
          busy={waitingFor === method}
          disabled={!!waitingFor}
          onPress={() => onChoose(method)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  step: {
    gap: presets[2],
    paddingTop: presets[4],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
