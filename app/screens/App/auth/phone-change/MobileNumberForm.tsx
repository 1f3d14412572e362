/*
 * Takes a new mobile number, has a code sent for it and moves on to verification. The number is
 * not kept in this component: `useFlowPhone` supplies it, and the auth store is asked again once
 * sending is over. The button and the phone field share one submit handler, which ends in the next
 * step, the sheet for a number in use, or an error message.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { Button, type SheetHandle, useSubmit } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { MobileNumberInUseSheet } from '@/screens/App/auth/entry/MobileNumberInUseSheet';
import { PhoneInput } from '@/screens/App/auth/entry/PhoneInput';
import { useFlowPhone } from '@/screens/App/auth/phone/useFlowPhone';
import { useSendCode } from '@/screens/App/auth/phone/useSendCode';
import type { PhoneChangeProps } from './PhoneChangeRoutes';
import { StepScaffold } from './StepScaffold';

/**
 * Looked for within the failure's text, so it must match the wording there; otherwise the general
 * error shows instead of the sheet.
 */
const NUMBER_IN_USE = 'Mobile number already verified.';

export function MobileNumberForm({ navigation }: PhoneChangeProps<'EnterMobileNumber'>) {
  // The sheet around this form, taken from context, so the form must be rendered inside one.
  const sheet = useBottomSheet();
  const inUseSheet = useRef<SheetHandle>(null);
  const { countryCode, phoneNumber, recipient, international } = useFlowPhone();
  const sendCode = useSendCode({ verification_code_type: 'VERIFY_MOBILE', ...recipient });
  // The field hands over complete numbers only, whatever their country's length.
  const isValid = !!countryCode && !!phoneNumber;

  // The field starts empty, while the store may still hold the number of the sign-in.
  useLayoutEffect(() => useAuthStore.getState().setPhoneNumber(''), []);

  // `isSending` drives the button's loading state, while `isInFront` is asked only after the wait,
  // when the person may have moved on.
  const [submit, isSending] = useSubmit(async (isInFront) => {
    // The button is disabled without a complete number, but the field can submit too, so the check
    // is repeated here.
    if (!isValid) return;
    Keyboard.dismiss();
    // `phoneNumber` keeps the value it had when submit was pressed, while the store has the
    // present one; if they differ after the wait, the result is dropped without a message.
    const { code, failure } = await sendCode();
    // The code is of no use for a number that was typed meanwhile.
    if (!isInFront() || useAuthStore.getState().phoneNumber !== phoneNumber) return;

    // The code travels as a route parameter, so the next step has it without asking for another.
    if (!failure) navigation.navigate('VerifyMobileNumber', { verificationCode: code });
    else if (failure.includes(NUMBER_IN_USE)) inUseSheet.current?.present();
    else showError(failure);
  });

  // Closes the whole sheet, not just this step.
  function handleCloseSheet() {
    Keyboard.dismiss();
    sheet.close();
  }

  return (
    <>
      <StepScaffold
        leftType="close"
        onLeftPress={handleCloseSheet}
        title="Update phone number"
        subtitle="Update the phone number used to log into your account."
        footer={
          <Button
            preset="fullWidthBlue"
            text="Update"
            disabled={!isValid}
            loading={isSending}
            onPress={submit}
          />
        }
      >
        <PhoneInput onSubmit={submit} onCloseModal={handleCloseSheet} />
      </StepScaffold>
      <MobileNumberInUseSheet
        ref={inUseSheet}
        phoneNumber={international}
        closeModal={() => inUseSheet.current?.close()}
      />
    </>
  );
}
