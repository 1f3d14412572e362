/*
 * Shows the first and last name side by side, both read from and written to the auth store. The
 * parent owns the list of missing fields: it comes in as `missing`, and each edit is reported
 * through `onEdit`. `propsOf` builds what the two inputs share, so that their marking and storing
 * cannot drift apart.
 */
import { colors, presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View, type ViewProps } from 'react-native';
import { TextField, type TextFieldProps } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { FormSection } from './FormSection';
import type { MissingField } from './getErrorKey';
import { missingMark } from './missingMark';

/**
 * Border and padding together make `presets[3]`, so the text sits as far in as it would without a
 * border.
 */
const FIELD_PADDING = presets[3] - missingMark.borderWidth;

type Props = Pick<ViewProps, 'onLayout'> & { missing: MissingField[]; onEdit(field: MissingField): void };

export function ProfileName({ missing, onEdit, onLayout }: Props) {
  const firstname = useAuthStore((state) => state.profileDetails?.firstname ?? '');
  const lastname = useAuthStore((state) => state.profileDetails?.lastname ?? '');
  // Lets the "next" key move on to the last name; `submitBehavior="submit"` keeps the first field
  // from blurring itself before that.
  const lastNameField = useRef<TextInput>(null);

  // `field` is the name used in the list of missing fields, `key` the property in the store. When
  // the field is not missing, the spread of `false` adds nothing.
  const propsOf = (field: MissingField, key: 'firstname' | 'lastname') =>
    ({
      preset: 'filledSoft',
      hideLabel: true,
      autoCapitalize: 'words',
      autoCorrect: false,
      ...(missing.includes(field) && { 'aria-invalid': true, accessibilityHint: 'Required' }),
      wrapperStyle: styles.half,
      style: [styles.field, missing.includes(field) && missingMark],
      onChangeText(text: string) {
        // Reported on each change, even if the new text is still blank; whether the mark goes is
        // up to the parent.
        onEdit(field);
        useAuthStore.getState().setProfileDetails({ [key]: text });
      },
    }) satisfies TextFieldProps;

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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  half: { flex: 1 },
  // The mark's room is always there, so that nothing moves when it shows.
  field: {
    ...missingMark,
    borderColor: colors.transparent,
    paddingHorizontal: FIELD_PADDING,
    paddingVertical: FIELD_PADDING,
  },
});
