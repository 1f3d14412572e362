import { colors, MIN_TARGET, presets, Text } from 'korvane';
import { useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { Button, ScreenLayout, type SheetHandle, useAppNavigation } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { UpdateMobileNumberSheet } from '@/screens/App/auth/phone-change/UpdateMobileNumberSheet';
import { AccountField } from './private-info/AccountField';
import { canSave } from './private-info/accountChange';
import { BirthdayRow } from './private-info/BirthdayRow';
import { ErrorMessage } from './private-info/ErrorMessage';
import { InfoSection } from './private-info/InfoSection';
import { PhoneNumberRow } from './private-info/PhoneNumberRow';
import { useAccountForm } from './private-info/useAccountForm';
import { useErrorScroll } from './private-info/useErrorScroll';
import { useFocusedInput } from './private-info/useFocusedInput';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditPrivateInfoScreen: undefined;
  }
}

const PASSWORD_RULES = [
  '• Must be at least 6 characters',
  '• Must contain at least one number',
  '• Must contain at least one special character',
];

export function EditPrivateInfoScreen() {
  const navigation = useAppNavigation();
  const id = useUserStore((state) => state.user?.id);
  const storedEmail = useUserStore((state) => state.user?.email);
  const storedBirthday = useUserStore((state) => state.user?.date_birthday);
  const { scrollViewRef, holds, scrollToError } = useErrorScroll();
  const { change, errors, isSaving, edit, save } = useAccountForm(scrollToError);
  const { isTyping, focusProps } = useFocusedInput<'email' | 'currentPassword' | 'newPassword'>();
  const phoneSheet = useRef<SheetHandle>(null);
  const newPasswordInput = useRef<TextInput>(null);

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

  const footer = (
    <LinedFooter>
      <Button text="Save" loading={isSaving} disabled={!canSave(change)} onPress={save} />
    </LinedFooter>
  );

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

const styles = StyleSheet.create({
  sections: { gap: presets[3] },
  deleteButton: { alignSelf: 'flex-start', height: MIN_TARGET, marginVertical: -presets[2] },
  deleteLabel: { color: colors['gray-blue'] },
});
