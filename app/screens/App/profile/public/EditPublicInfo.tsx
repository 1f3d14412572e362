import { colors, presets, radius } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Fonts, ScreenLayout } from '@/components';
import { FloatingLabelInput } from './FloatingLabelInput';
import { PhotoEditor } from './PhotoEditor';
import type { ProfileDraft } from './profileDraft';

type Props = {
  draft: ProfileDraft;
  loading: boolean;
  onChange(change: Partial<ProfileDraft>): void;
  save(): void;
  goBack(): void;
};

/** What other people see of the user: the photo, the name and a few words. */
export function EditPublicInfo({ draft, loading, onChange, save, goBack }: Props) {
  const lastNameInput = useRef<TextInput>(null);
  const bioInput = useRef<TextInput>(null);

  const field = (name: 'firstName' | 'lastName' | 'bio') => ({
    value: draft[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
    focusedLabelColor: colors['blackAlpha-full'],
    labelColor: colors['blackAlpha-full'],
    style: styles.field,
    labelStyle: styles.label,
    inputStyle: styles.input,
  });

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Edit profile"
      onLeftPress={goBack}
      rightType="Save"
      onRightPress={save}
      addHorizontalSpacing
      loading={loading}
      loadingTransparent
      keyboardAwareScrollViewProps={{ extraHeight: presets[4] }}
    >
      <View style={styles.page}>
        <PhotoEditor photo={draft} onChange={onChange} />
        <View>
          <FloatingLabelInput
            {...field('firstName')}
            label="FIRST NAME"
            autoCapitalize="words"
            autoComplete="given-name"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => lastNameInput.current?.focus()}
          />
          <FloatingLabelInput
            {...field('lastName')}
            ref={lastNameInput}
            label="LAST NAME"
            autoCapitalize="words"
            autoComplete="family-name"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => bioInput.current?.focus()}
          />
          <FloatingLabelInput
            {...field('bio')}
            ref={bioInput}
            label="BIO"
            multiline
            scrollEnabled={false}
            returnKeyType="done"
            // Else the return key starts a new line. A browser knows no `submitBehavior`.
            blurOnSubmit
            onSubmitEditing={save}
            inputStyle={[styles.input, styles.bio]}
          />
        </View>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: presets[4] },
  field: {
    marginBottom: presets[3],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
  },
  label: { left: presets[3], fontFamily: Fonts.Proxima_Bold, letterSpacing: 0.8 },
  input: { fontSize: 17, color: colors['text-primary'] },
  bio: { minHeight: 92 },
});
