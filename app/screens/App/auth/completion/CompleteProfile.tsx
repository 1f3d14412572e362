import { colors, presets } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type ScreenScrollHandle, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Localization } from '@/core/localization/Localization';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { createProfile } from '@/domain/account/createProfile';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { AuthenticationHeader } from '@/screens/App/auth/frame/AuthenticationHeader';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import { getErrorKey, type MissingField } from './getErrorKey';
import { getProfilePayload } from './getProfilePayload';
import { ProfileBirthDateAndDescription } from './ProfileBirthDateAndDescription';
import { ProfileName } from './ProfileName';
import { ProfilePic } from './ProfilePic';

export function CompleteProfile({ navigation }: StepProps<'CompleteProfile'>) {
  const hasContinuation = useAuthStore((state) => !!state.afterInAppPrompt);
  const isCreatingAccount = useAuthStore((state) => state.isCreatingAccount);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const [sendProfile] = useRepeatableMutation(createProfile);
  const [marked, setMarked] = useState<MissingField[]>([]);
  const scroll = useRef<ScreenScrollHandle>(null);
  const tops = useRef({ name: 0, picture: 0 });

  useEffect(() => {
    SegmentService.client?.userAccountProfileDetailsFormViewed({
      authId: getAuthId(),
      enteredFrom: useAuthStore.getState().profileCompletionEnteredFrom,
    });
  }, []);

  async function goOn() {
    const { needsPermissions, afterInAppPrompt } = useAuthStore.getState();
    if (needsPermissions()) navigation.navigate('Permissions');
    else if (afterInAppPrompt) await endFlow();
    else navigation.navigate('WelcomeScreen');
  }

  /** A form that is not complete is passed over. */
  async function save(isInFront: () => boolean) {
    Keyboard.dismiss();
    const { profileDetails } = useAuthStore.getState();
    if (!profileDetails || getErrorKey().length > 0) return goOn();

    const { firstname, lastname, description, date_birthday, img_url: image_url } = profileDetails;
    const data = { isModify: true, description, date_birthday, firstname, lastname, image_url };
    const outcome = await sendProfile({ variables: { data } });
    const { done, message = 'Something went wrong.' } = readMutationAnswer(outcome);
    if (!done) showError(message);
    else if (isInFront()) await goOn();
  }

  const [add, isAdding] = useSubmit(async (isInFront) => {
    SegmentService.client?.userAccountProfileDetailsAdded(getProfilePayload());
    await save(isInFront);
  });

  const [skip, isSkipping] = useSubmit(async (isInFront) => {
    if (isAdding) return;
    SegmentService.client?.userAccountProfileDetailsSkipped(getProfilePayload());
    await save(isInFront);
  });

  // Checked before the button turns busy, which in a browser would halt the scroll.
  function submit() {
    const missing = getErrorKey();
    if (missing.length === 0) return add();
    scroll.current?.scrollToPosition(0, tops.current[missing[0] === 'picture' ? 'picture' : 'name']);
    showError(`Please enter the following details: ${Localization().listItems(missing)}`);
    setMarked(missing);
  }

  const isSaving = isAdding || isSkipping;
  const unmark = (field: MissingField) => setMarked((fields) => fields.filter((each) => each !== field));

  return (
    <View style={styles.screen}>
      {/* The frame's loader covers only the frame. */}
      {!handlingUser && (
        <AuthenticationHeader
          title="Complete your profile"
          left={hasContinuation ? 'Close' : 'None'}
          customBackAction={skip}
        />
      )}
      <Layout hideAuthHeader loading={handlingUser} scrollRef={scroll}>
        <ProfileName
          missing={marked}
          onEdit={unmark}
          onLayout={({ nativeEvent }) => {
            tops.current.name = nativeEvent.layout.y;
          }}
        />
        <ProfileBirthDateAndDescription />
        <ProfilePic
          isMissing={marked.includes('picture')}
          onEdit={() => unmark('picture')}
          onLayout={({ nativeEvent }) => {
            tops.current.picture = nativeEvent.layout.y;
          }}
        />
        <View style={styles.buttons}>
          <ContinueButton
            text={hasContinuation || isCreatingAccount ? 'Continue' : 'Sign in'}
            loading={isSaving}
            onPress={submit}
          />
          {!hasContinuation && <TextButton text="Do this later" loading={isSaving} onPress={skip} />}
        </View>
      </Layout>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  buttons: { gap: presets[2], marginTop: 'auto' },
});
