/*
 * Looks up who has the typed number, then either goes on to the code step or opens a sheet saying
 * that the number is in use. The input and the button share one submit from useNumberLookup, which
 * hands the owner's id, if there is one, to onAnswer.
 */
import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { MobileNumberInUseSheet } from '@/screens/App/auth/entry/MobileNumberInUseSheet';
import { PhoneInput } from '@/screens/App/auth/entry/PhoneInput';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { useFlowPhone } from './useFlowPhone';
import { useNumberLookup } from './useNumberLookup';

/** Asks an account without a number for one. Closing it skips the number, not the flow. */
export function EnterMobile({ navigation }: StepProps<'EnterMobile'>) {
  const { phoneNumber, international } = useFlowPhone();
  const inUseSheet = useRef<SheetHandle>(null);

  // With an own id of 7, no owner or the owner "7" leads to the code step, while the owner "9"
  // opens the sheet. String() lets an id held as a number match. If no own id is known, any owner
  // counts as somebody else.
  const [submit, isLookingUp] = useNumberLookup({
    onAnswer(ownerId) {
      // A new account's user is loaded only at the flow's end.
      const ownId = userStore.getState().user?.id ?? useAuthStore.getState().userProfile?.id;
      // The number can be their own already, if the answer to its code got lost.
      if (ownerId && ownerId !== String(ownId)) {
        SegmentService.client?.userLeadPhoneNumberInUse({ authId: getAuthId(), exisingAccountID: ownerId });
        inUseSheet.current?.present();
      } else {
        useAuthStore.getState().setIsCreatingAccount(true);
        // isComingFromEmail makes VerifyMobile show the step that adds a number, whatever
        // isCreatingAccount says.
        navigation.push('VerifyMobile', { isComingFromEmail: true });
      }
    },
  });

  return (
    <Layout
      scrollEnabled={false}
      enableAutomaticScroll={false}
      authSheetHeaderProps={{ left: 'Close', customBackAction: () => navigation.navigate('CompleteProfile') }}
    >
      <StepTitle>What's your phone number?</StepTitle>
      <PhoneInput onSubmit={submit} />
      <ContinueButton disabled={!phoneNumber} loading={isLookingUp} onPress={submit} />
      <MobileNumberInUseSheet
        ref={inUseSheet}
        phoneNumber={international}
        closeModal={() => inUseSheet.current?.close()}
      />
    </Layout>
  );
}
