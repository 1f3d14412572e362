/*
 * Lets a person change email, birthday and password in one form, and starts the separate flows for
 * the phone number and for deleting the account. Edits go to `useAccountForm`, which hands back
 * the pending change, the errors per field and the save action, and gets a callback that scrolls
 * to the first error. Stored values come from the user store and stay apart from the pending
 * change. A second hook tracks the focused input, which hides the Save footer while someone types.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { useId, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, type TextInput, View } from 'react-native';
import {
  Button,
  LagunexSvg,
  ScreenLayout,
  type ScreenScrollHandle,
  type SheetHandle,
  TextField,
  type TextFieldProps,
  useAppNavigation,
} from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { formatPhone } from '@/domain/account/formatPhone';
import { UpdateMobileNumberSheet } from '@/screens/App/auth/phone-change/UpdateMobileNumberSheet';
import { type AccountChange, canSave, type FieldErrors } from './private-info/accountChange';
import { BirthdayRow } from './private-info/BirthdayRow';
import { ErrorMessage } from './private-info/ErrorMessage';
import { fieldBox } from './private-info/fieldBox';
import { InfoSection } from './private-info/InfoSection';
import { useAccountForm } from './private-info/useAccountForm';

/**
 * `undefined` means that the route takes no parameters.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditPrivateInfoScreen: undefined;
  }
}

/**
 * Shown as text only; nothing in this component tests a password against these lines. They have to
 * agree with the checks that produce the `new_password` errors.
 */
const PASSWORD_RULES = [
  '• Must be at least 6 characters',
  '• Must contain at least one number',
  '• Must contain at least one special character',
];

export function EditPrivateInfoScreen() {
  const navigation = useAppNavigation();
  const id = useUserStore((state) => state.user?.id);
  // Only the starting text of the email input. The input keeps its own text afterwards, and edits
  // reach the form through `edit`.
  const storedEmail = useUserStore((state) => state.user?.email);
  // Shown until a day is picked; from then on `change.dob` takes its place in the row.
  const storedBirthday = useUserStore((state) => state.user?.date_birthday);
  const { scrollViewRef, holds, scrollToError } = useErrorScroll();
  // The scroll callback has to exist first, so `useErrorScroll` is called before the form hook.
  const { change, errors, isSaving, edit, save } = useAccountForm(scrollToError);
  const { isTyping, focusProps } = useFocusedInput<'email' | 'currentPassword' | 'newPassword'>();
  const phoneSheet = useRef<SheetHandle>(null);
  // Lets the return key of the current password move the focus on to the new one.
  const newPasswordInput = useRef<TextInput>(null);

  // The keyboard is closed first, so that it does not stay open over the sheet.
  function startMobileNumberFlow() {
    Keyboard.dismiss();
    phoneSheet.current?.present();
    SegmentService.client?.userPressedChangePhoneNumber({ id });
  }

  function startDeletion() {
    Keyboard.dismiss();
    SegmentService.client?.userPressedDeleteMyAccount({ id });
    navigation.navigate('DeleteAccountScreen');
  }

  // `canSave` keeps the button disabled while there is nothing to send, for instance when only the
  // current password is filled in.
  const footer = (
    <LinedFooter>
      <Button text="Save" loading={isSaving} disabled={!canSave(change)} onPress={save} />
    </LinedFooter>
  );

  // The footer is `false` while an input has the focus. `holds` names the fields of each section
  // by their error keys, so both passwords lead to the same section.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Account"
      subtitle="Manage your login details, password and account settings."
      addHorizontalSpacing
      scrollViewRef={scrollViewRef}
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.sections, extraHeight: presets[4] }}
      footer={!isTyping && footer}
    >
      <InfoSection title="Phone number">
        <PhoneNumberRow onPress={startMobileNumberFlow} />
      </InfoSection>

      <InfoSection title="Email" onLayout={holds('email')}>
        <AccountField
          {...focusProps('email')}
          label="Email"
          hideLabel
          placeholder="xxxxx@xxxxx.com"
          defaultValue={storedEmail ?? undefined}
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
          returnKeyType="done"
          error={errors.email}
          // A keyboard's suggestion ends in a space.
          onChangeText={(text) => edit('email', text.trim())}
        />
      </InfoSection>

      <InfoSection title="Birthday" onLayout={holds('dob')}>
        <BirthdayRow birthday={change.dob ?? storedBirthday} onChange={(day) => edit('dob', day)} />
        <ErrorMessage message={errors.dob} />
      </InfoSection>

      <InfoSection title="Change password" onLayout={holds('current_password', 'new_password')}>
        <AccountField
          {...focusProps('currentPassword')}
          label="Current password"
          placeholder="Enter current password"
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="next"
          submitBehavior="submit"
          error={errors.current_password}
          onChangeText={(text) => edit('current_password', text)}
          onSubmitEditing={() => newPasswordInput.current?.focus()}
        />
        <AccountField
          {...focusProps('newPassword')}
          forwardedRef={newPasswordInput}
          label="New password"
          placeholder="Enter new password"
          secureTextEntry
          autoComplete="new-password"
          returnKeyType="done"
          error={errors.new_password}
          onChangeText={(text) => edit('new_password', text)}
        />
        <View>
          {PASSWORD_RULES.map((rule) => (
            <Text key={rule} preset="subheadline-small" color="secondary">
              {rule}
            </Text>
          ))}
        </View>
      </InfoSection>

      <InfoSection title="Delete my account">
        <Button
          preset="linkInline"
          text="Delete account"
          onPress={startDeletion}
          style={styles.deleteButton}
          textStyle={styles.deleteLabel}
        />
      </InfoSection>

      <UpdateMobileNumberSheet sheetRef={phoneSheet} />
    </ScreenLayout>
  );
}

type Field = keyof AccountChange;

/** Scrolls to the first faulty field, which may be out of sight when Save is pressed. */
function useErrorScroll() {
  // `tops` maps each field to the top edge of its section. It is a ref because a layout pass
  // should not cause another render, and it is read only when errors arrive.
  const scrollViewRef = useRef<ScreenScrollHandle>(null);
  const tops = useRef(new Map<Field, number>());

  /** Makes the `onLayout` of the section that holds these fields. */
  const holds =
    (...fields: Field[]) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      // Fields of one section share its position. A later layout, say after an error message has
      // pushed the sections down, overwrites the old value.
      for (const field of fields) tops.current.set(field, nativeEvent.layout.y);
    };

  // Takes the errors as an argument, so it does not depend on a render having stored them. With
  // faults in email at 120 and new password at 480 it scrolls to 120, the topmost. Without a fault
  // it stays put, since the minimum of an empty list is Infinity.
  function scrollToError(errors: FieldErrors) {
    const faulty = [...tops.current].filter(([field]) => errors[field]).map(([, top]) => top);
    if (faulty.length > 0) scrollViewRef.current?.scrollToPosition(0, Math.min(...faulty));
  }

  return { scrollViewRef, holds, scrollToError };
}

/** Knows which input has the focus. Each input takes `{...focusProps(name)}`. */
function useFocusedInput<Name extends string>() {
  // Undefined while no input has the focus. One value for all inputs means that at most one can
  // count as focused.
  const [focusedInput, setFocusedInput] = useState<Name>();
  const isTyping = focusedInput !== undefined;

  // Moving from the current to the new password sets 'newPassword' first; the late blur of
  // 'currentPassword' then finds another name and changes nothing. Clearing without that
  // comparison would make the footer flash up between two inputs.
  function focusProps(name: Name) {
    // The next input may have taken the focus already.
    const leave = () => setFocusedInput((current) => (current === name ? undefined : current));
    // `hasFocus` is for `AccountField`, which takes it out before passing the rest on to the
    // input.
    return {
      hasFocus: focusedInput === name,
      onFocus: () => setFocusedInput(name),
      onBlur: leave,
      onEndEditing: leave,
    };
  }

  return { isTyping, focusProps };
}

function PhoneNumberRow({ onPress }: { onPress(): void }) {
  const number = useUserStore((state) => state.user?.mobile_number);
  const countryCode = useUserStore((state) => state.user?.country_phone_code);
  // Falls back to the raw number when formatting gives an empty result, so a stored number is
  // shown in any case. Without a number the text invites to add one and doubles as the
  // accessibility label.
  const text = number ? formatPhone(number, countryCode, true) || number : 'Add your number';

  return (
    <Touchable
      aria-label={number ? `Change phone number ${text}` : text}
      onPress={onPress}
      style={styles.row}
    >
      <Text color={number ? 'primary' : 'secondary'} style={styles.number}>
        {text}
      </Text>
      <Text color="blue" weight="bold">
        {number ? 'Change' : 'Add'}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['accent-500']} />
    </Touchable>
  );
}

/**
 * `label` is required here whatever the base props say, so an input whose label is hidden still
 * has to be given one.
 */
type AccountFieldProps = TextFieldProps & { label: string; hasFocus: boolean };

/** An input of the Account screen, with its error under it. */
function AccountField({ error, hasFocus, ...rest }: AccountFieldProps) {
  // Ties the input to its message: the same id goes to `aria-describedby` and to the
  // `ErrorMessage` below.
  const errorId = useId();

  // The order of the props matters. A caller can override what stands before `rest`, such as the
  // capitalisation, but not the styles after it. In the style list the faulty look comes last and
  // so wins over the focused one where both set the same property.
  return (
    <>
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityHint={error}
        {...(error && { 'aria-invalid': true, 'aria-describedby': errorId })}
        {...rest}
        wrapperStyle={styles.wrapper}
        style={[fieldBox.idle, hasFocus && fieldBox.focused, !!error && fieldBox.faulty]}
      />
      <ErrorMessage id={errorId} message={error} />
    </>
  );
}

/**
 * The negative vertical margins on the row and the delete button offset their `MIN_TARGET` height,
 * so they stay easy to hit without spreading the section apart.
 */
const styles = StyleSheet.create({
  sections: { gap: presets[3] },
  deleteButton: { alignSelf: 'flex-start', height: MIN_TARGET, marginVertical: -presets[2] },
  deleteLabel: { color: colors['gray-blue'] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    minHeight: MIN_TARGET,
    marginVertical: -presets[2],
  },
  number: { flex: 1 },
  wrapper: { gap: presets[1] },
});
