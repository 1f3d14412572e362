/*
 * Checks the code texted to the new number, then updates the account and closes the sheet.
 * useTextedCode holds the code and resends it, while useVerifyNumber does the check and reads and
 * stores the SMS choices. The user in userStore changes only after a successful check, so a wrong
 * code or a failed request leaves the old number in place.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import { CodeField } from '@/screens/App/auth/frame/CodeField';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { SENDING_FAILED, VERIFYING_FAILED } from '@/screens/App/auth/phone/phoneErrors';
import { ResendLine } from '@/screens/App/auth/phone/ResendLine';
import { type SmsChoices, SmsOptIns } from '@/screens/App/auth/phone/SmsOptIns';
import { useFlowPhone } from '@/screens/App/auth/phone/useFlowPhone';
import { useTextedCode } from '@/screens/App/auth/phone/useTextedCode';
import { useVerifyNumber } from '@/screens/App/auth/phone/useVerifyNumber';
import type { PhoneChangeProps } from './PhoneChangeRoutes';
import { StepScaffold } from './StepScaffold';

export function VerifyNumberForm({ navigation, route }: PhoneChangeProps<'VerifyMobileNumber'>) {
  const sheet = useBottomSheet();
  const { phoneNumber, recipient, national } = useFlowPhone();
  // Read once: the new number is the user's while the sheet still closes.
  const [isFirstNumber] = useState(() => !userStore.getState().user?.mobile_number);
  const { verifyNumber, storeOptIns, storedOptIns } = useVerifyNumber({ readsOptIns: !isFirstNumber });
  const [pressed, setPressed] = useState<SmsChoices>({});
  // Later spreads win, so a press beats the starting value: stored marketing false and
  // transactional true, with marketing pressed, give true for both. While the stored choices are
  // not known, a kind that was not pressed stays missing and is not taken for a no.
  const optIns = { ...(isFirstNumber ? { marketing: true, transactional: true } : storedOptIns), ...pressed };
  const [verifyError, setVerifyError] = useState<string>();

  // Only resend is taken from the hook, as the first code was sent before this step opened.
  const { code, setCode, isComplete, resend, isSending, sendError } = useTextedCode(
    { verification_code_type: 'VERIFY_MOBILE', ...recipient },
    {
      initialCode: route.params.verificationCode,
      onResent: () => SegmentService.client?.userUpdatedPhoneNumber({}),
    },
  );

  const [verify, isVerifying] = useSubmit(async (isInFront) => {
    Keyboard.dismiss();
    setVerifyError(undefined);
    const { isVerified, error } = await verifyNumber(phoneNumber, code);
    if (error) setVerifyError(error.message);
    // A request error has put its message at the field and gets the SENDING_FAILED toast; a code
    // that was simply wrong gets only the VERIFYING_FAILED toast.
    if (!isVerified) return showError(error ? SENDING_FAILED : VERIFYING_FAILED);

    SegmentService.client?.userVerifiedPhoneNumber({});
    // Not awaited, so the sheet does not wait for the choices to be stored.
    storeOptIns(optIns);
    SegmentService.client?.userLeadNumberVerificationSuccess({ authId: getAuthId() });
    const { user, updateUser } = userStore.getState();
    // The whole recipient is written, so the country code changes together with the number.
    if (user) updateUser(recipient);
    // The account is updated either way; only the closing depends on the step still being in
    // front.
    if (isInFront()) sheet.close();
  });

  return (
    <StepScaffold
      leftType="left"
      // By itself the scaffold would go back in the app, and close the screen below the sheet.
      onLeftPress={() => navigation.canGoBack() && navigation.goBack()}
      footer={<ContinueButton disabled={!isComplete} loading={isSending || isVerifying} onPress={verify} />}
    >
      <StepTitle>Verify your mobile device</StepTitle>
      <CodeField
        isBottomSheet
        value={code}
        error={sendError ?? verifyError}
        onChangeText={setCode}
        onSubmitEditing={verify}
      />
      <ResendLine
        text="Enter the code we sent to "
        recipient={national}
        isResending={isSending}
        onResend={resend}
      />
      <SmsOptIns choices={optIns} onToggle={(kind) => setPressed({ ...pressed, [kind]: !optIns[kind] })} />
    </StepScaffold>
  );
}
