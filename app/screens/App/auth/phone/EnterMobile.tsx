import { useRef } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from '@/components';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/stores/authStore';
import { showError } from '@/core/toast/showError';
import { MobileNumberInUseSheet } from '@/screens/App/auth/entry/MobileNumberInUseSheet';
import { PhoneInput } from '@/screens/App/auth/entry/PhoneInput';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { getAuthId } from '@/screens/App/auth/flow/authId';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { lookupMobileNumberQuery } from './phoneDocuments';
import { useFlowPhone } from './useFlowPhone';

/** Asks an account without a number for one. Closing it skips the number, not the flow. */
export function EnterMobile({ navigation }: StepProps<'EnterMobile'>) {
  const { countryCode, phoneNumber, recipient, international } = useFlowPhone();
  const inUseSheet = useRef<SheetHandle>(null);
  const [lookUp] = useLazyQuery(lookupMobileNumberQuery, ownErrors);

  const [submit, isLookingUp] = useSubmit(async (isInFront) => {
    if (!phoneNumber) return;
    const authId = getAuthId();
    SegmentService.client?.userLeadNumberEntered({ authId, countryCode, mobileNumber: phoneNumber });
    const { data, error } = await lookUp({ variables: { data: recipient } });
    // The answer says nothing of a number that was typed meanwhile.
    if (!isInFront() || useAuthStore.getState().phoneNumber !== phoneNumber) return;
    if (error) return showError(error.message);

    const ownerId = data?.lookupMobileNumber.user_id;
    if (ownerId) {
      SegmentService.client?.userLeadPhoneNumberInUse({ authId, exisingAccountID: String(ownerId) });
      Keyboard.dismiss();
      inUseSheet.current?.present();
    } else {
      useAuthStore.getState().setIsCreatingAccount(true);
      navigation.push('VerifyMobile', { isComingFromEmail: true });
    }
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
