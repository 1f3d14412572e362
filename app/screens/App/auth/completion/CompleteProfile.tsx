/*
 * Shows the profile form of the authentication flow and saves it. The name and picture fields
 * write straight into the auth store as they change, and saving, checking and analytics read from
 * there, so the component itself keeps little more than the marks on missing fields. "Continue"
 * insists on the required fields and points out what is missing, while skipping does not; both
 * then run the same `save`. That sends a complete form, updates the local user and lets `goOn`
 * choose the next step.
 */
import { colors, presets } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View, type ViewProps } from 'react-native';
import { type ScreenScrollHandle, TextField, type TextFieldProps, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { createProfile } from '@/domain/account/createProfile';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { AuthenticationHeader } from '@/screens/App/auth/frame/AuthenticationHeader';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { ProfilePhoto } from '@/screens/App/auth/frame/ProfilePhoto';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import { FormSection } from './FormSection';
import { ProfileBirthDateAndDescription } from './ProfileBirthDateAndDescription';

export function CompleteProfile({ navigation }: StepProps<'CompleteProfile'>) {
  // True when something waits to go on after this form. The step then offers "Close" in the header
  // instead of "Do this later" below.
  const hasContinuation = useAuthStore((state) => !!state.afterInAppPrompt);
  const isCreatingAccount = useAuthStore((state) => state.isCreatingAccount);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const [sendProfile] = useRepeatableMutation(createProfile);
  // Filled by a refused submit and emptied field by field as the user edits, so nobody sees error
  // marks before trying.
  const [marked, setMarked] = useState<MissingField[]>([]);
  const scroll = useRef<ScreenScrollHandle>(null);
  // Where the sections begin, for scrolling to them. A ref, since these numbers are needed on
  // submit and shouldn't cause renders.
  const tops = useRef({ name: 0, picture: 0 });

  useEffect(() => {
    SegmentService.client?.userAccountProfileDetailsFormViewed({
      authId: getAuthId(),
      enteredFrom: useAuthStore.getState().profileCompletionEnteredFrom,
    });
  }, []);

  // Reads the store afresh because saving takes time. Permissions come first, even if a
  // continuation is waiting; 'WelcomeScreen' is left for when neither applies.
  async function goOn() {
    const { needsPermissions, afterInAppPrompt } = useAuthStore.getState();
    if (needsPermissions()) navigation.navigate('Permissions');
    else if (afterInAppPrompt) await endFlow();
    else navigation.navigate('WelcomeScreen');
  }

  /** An incomplete form is skipped without saving. */
  async function save(isInFront: () => boolean) {
    Keyboard.dismiss();
    const { profileDetails } = useAuthStore.getState();
    // This decides what skipping means: with a first name but no last name, `getErrorKey` gives
    // ['last name'] and the flow moves on without a request. A complete form is saved even when
    // skipped.
    if (!profileDetails || getErrorKey().length > 0) return goOn();

    // The request calls the picture `image_url`, while the store and the user record call it
    // `img_url`.
    const { firstname, lastname, description, date_birthday, img_url: image_url } = profileDetails;
    // Kept apart from the picture because the request and the local record share these fields but
    // differ in how they hold the photo.
    const words = { firstname, lastname, description, date_birthday };
    // Has to start before the request, so that a sign-out during the wait is noticed.
    const hasSignedOut = watchSession();
    const outcome = await sendProfile({ variables: { data: { ...words, image_url, isModify: true } } });
    const { done, message = 'Something went wrong.' } = readMutationAnswer(outcome);
    // A failure keeps the user on this step with the typed words still there; `goOn` is not
    // reached.
    if (!done) {
      // It may have been the picture that was refused, and the form would begin with it again.
      if (!outcome.error || isServerRefusal(outcome.error)) useAuthStore.getState().forgetTyped('img_url');
      // If the request may still take effect, the server's verdict is unknown, and the message
      // must not claim that nothing was saved.
      return showError(mayStillHappen(outcome.error) ? UNCERTAIN : message);
    }

    // After a sign-out the stores may belong to someone else, and this answer must not be written
    // into them.
    if (!hasSignedOut()) {
      // The typed values have reached the server, so they no longer need to be held separately.
      useAuthStore.getState().setTypedProfile(undefined);
      // The gate judges by this record if it can't be loaded anew, and would take "" for a photo.
      const { user, updateUser } = userStore.getState();
      if (user) updateUser({ ...words, img_url: image_url || null });
    }
    // The result is kept wherever the user is by now, but navigating from a step that is no longer
    // in front would pull them away.
    if (isInFront()) await goOn();
  }

  // The event goes out before saving, so it counts the attempt and not the success.
  const [add, isAdding] = useSubmit(async (isInFront) => {
    SegmentService.client?.userAccountProfileDetailsAdded(getProfilePayload());
    await save(isInFront);
  });

  const [skip, isSkipping] = useSubmit(async (isInFront) => {
    // The header and the lower button can both be pressed while "Continue" is saving. Without this
    // the same profile would be sent twice.
    if (isAdding) return;
    SegmentService.client?.userAccountProfileDetailsSkipped(getProfilePayload());
    await save(isInFront);
  });

  // Checked before the button shows its spinner, which in a browser would stop the scroll.
  function submit() {
    const missing = getErrorKey();
    // Nothing is missing, so the submit proper starts here, and with it the spinner.
    if (missing.length === 0) return add();
    // Both names share one section, so 'first name' and 'last name' lead to the same place. With
    // ['last name', 'picture'] missing the form scrolls to the names, the first gap from the top.
    scroll.current?.scrollToPosition(0, tops.current[missing[0] === 'picture' ? 'picture' : 'name']);
    showError(`Please enter the following details: ${Localization().listItems(missing)}`);
    setMarked(missing);
  }

  // Either action puts both buttons into their loading state.
  const isSaving = isAdding || isSkipping;
  const unmark = (field: MissingField) => setMarked((fields) => fields.filter((each) => each !== field));

  return (
    <View style={styles.screen}>
      {/* `Layout` covers only itself with its loader, so the header has to go. */}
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
            // Measured from the parent view, so the section has to stay a direct child of the
            // scrolled content for the scroll target to fit.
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

/**
 * These words are shown to the user as they stand, in the list of missing details.
 */
type MissingField = 'first name' | 'last name' | 'picture';

/** What the profile form still lacks, in the form's order. */
function getErrorKey() {
  // Reads the store directly instead of through a hook, so it can be called from handlers and
  // always judges the latest input.
  const { profileDetails, userKeysRequired } = useAuthStore.getState();
  const missing: MissingField[] = [];
  // A name made up of spaces counts as missing, and so does every name while there are no profile
  // details at all.
  if (!profileDetails?.firstname.trim()) missing.push('first name');
  if (!profileDetails?.lastname.trim()) missing.push('last name');
  // The picture is demanded just when the required keys include it; otherwise the form is complete
  // without one.
  if (!profileDetails?.img_url && userKeysRequired.includes('img_url')) missing.push('picture');
  return missing;
}

/** The form as analytics hears of it, whether it was submitted or skipped. */
function getProfilePayload() {
  // Without profile details the payload still carries the auth id, and its other fields are
  // undefined.
  const details = useAuthStore.getState().profileDetails;
  return {
    authId: getAuthId(),
    photoFileExtension: details?.photoMeta?.mime,
    photoFileSize: details?.photoMeta?.size,
    userAccountFirstName: details?.firstname,
    userAccountLastName: details?.lastname,
    userBirthdayDate: details?.date_birthday,
    userBlurb: details?.description,
  };
}

/**
 * Used both as the error mark and, made transparent, as the resting border of the fields.
 */
const missingMark = { borderWidth: 2, borderColor: colors['border-error'] } as const;

/**
 * Border and padding together add up to presets[3]. As the border is there from the start, marking
 * a field changes its colour and moves nothing.
 */
const FIELD_PADDING = presets[3] - missingMark.borderWidth;

type ProfileNameProps = Pick<ViewProps, 'onLayout'> & {
  missing: MissingField[];
  onEdit(field: MissingField): void;
};

function ProfileName({ missing, onEdit, onLayout }: ProfileNameProps) {
  // The empty string keeps the inputs controlled while there are no profile details.
  const firstname = useAuthStore((state) => state.profileDetails?.firstname ?? '');
  const lastname = useAuthStore((state) => state.profileDetails?.lastname ?? '');
  const lastNameField = useRef<TextInput>(null);

  // What the two name fields have in common. `missingMark` comes last in `style`, so that its
  // colour wins over the transparent border.
  const propsOf = (field: MissingField, key: 'firstname' | 'lastname') =>
    ({
      preset: 'filledSoft',
      hideLabel: true,
      autoCapitalize: 'words',
      autoCorrect: false,
      ...(missing.includes(field) && { 'aria-invalid': true, accessibilityHint: 'Required' }),
      wrapperStyle: styles.half,
      style: [styles.field, missing.includes(field) && missingMark],
      // Any edit removes the mark, even if the field is still blank; the next submit checks it
      // again.
      onChangeText(text: string) {
        onEdit(field);
        useAuthStore.getState().typeProfile({ [key]: text });
      },
    }) satisfies TextFieldProps;

  // The return key of the first field moves the focus to the second, and `submitBehavior` keeps
  // the keyboard open meanwhile.
  return (
    <FormSection title="Tell us more about yourself" onLayout={onLayout}>
      <View style={styles.row}>
        <TextField
          {...propsOf('first name', 'firstname')}
          testID="firstName"
          label="First name"
          placeholder="First name"
          value={firstname}
          autoComplete="given-name"
          textContentType="givenName"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastNameField.current?.focus()}
        />
        <TextField
          {...propsOf('last name', 'lastname')}
          forwardedRef={lastNameField}
          testID="lastName"
          label="Last name"
          placeholder="Last name"
          value={lastname}
          autoComplete="family-name"
          textContentType="familyName"
        />
      </View>
    </FormSection>
  );
}

const GUEST_HINT = 'Hosts are 2x more likely to accept your reservation if you have a profile picture';

type ProfilePicProps = Pick<ViewProps, 'onLayout'> & { isMissing: boolean; onEdit(): void };

function ProfilePic({ isMissing, onEdit, onLayout }: ProfilePicProps) {
  const photoUrl = useAuthStore((state) => state.profileDetails?.img_url);
  // The hint speaks of reservations, so it is kept for guests who were sent here in the middle of
  // something else.
  const isGatedGuest = useAuthStore(
    (state) => !!state.afterInAppPrompt && state.completeProfileVariant === 'Guest',
  );

  return (
    <FormSection
      title="Add a picture of yourself"
      hint={isGatedGuest ? GUEST_HINT : undefined}
      onLayout={onLayout}
    >
      <ProfilePhoto
        allowEditing
        photoUrl={photoUrl}
        errorStyle={isMissing ? missingMark : undefined}
        onUpdatePhoto={(image, { mime, size }) => {
          // The picture and its type and size are stored together, because the analytics payload
          // later reads all three from the same record.
          onEdit();
          useAuthStore.getState().typeProfile({ img_url: image, photoMeta: { mime, size } });
        }}
        style={styles.photo}
      />
    </FormSection>
  );
}

/**
 * The automatic top margin of `buttons` pushes them to the bottom when the form is shorter than
 * the screen. In `field`, the transparent colour must follow the spread of `missingMark` to
 * override it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  buttons: { gap: presets[2], marginTop: 'auto' },
  row: { flexDirection: 'row', gap: presets[2] },
  half: { flex: 1 },
  field: {
    ...missingMark,
    borderColor: colors.transparent,
    paddingHorizontal: FIELD_PADDING,
    paddingVertical: FIELD_PADDING,
  },
  photo: { marginTop: presets[1] },
});
