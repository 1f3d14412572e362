/*
 * Lays out the form for the public profile without keeping any of its values. Text and photo come
 * from the draft, and each edit goes up through onChange and returns as a new draft. Saving can
 * start from the header or from the return key in the bio, and both call the same function. The
 * text fields share one input whose label moves with focus and content.
 */
import { colors, presets, radius } from 'korvane';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Fonts, ScreenLayout } from '@/components';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import type { InputProps } from '@/components/form/parts/InputProps';
import { useField } from '@/components/form/parts/useField';
import { PhotoEditor } from './PhotoEditor';
import type { ProfileDraft } from './profileDraft';

/**
 * A change holds just the fields that were edited, so the owner has to merge it into the draft. It
 * must also cope with `save` being called twice in quick succession.
 */
type Props = {
  draft: ProfileDraft;
  loading: boolean;
  onChange(change: Partial<ProfileDraft>): void;
  save(): void;
  goBack(): void;
};

/** What other people see of the user: the photo, the name and a few words. */
export function EditPublicInfo({ draft, loading, onChange, save, goBack }: Props) {
  // The two refs let the return key lead from the first name to the last name and on to the bio.
  // The "submit" behavior keeps the keyboard up during the move.
  const lastNameInput = useRef<TextInput>(null);
  const bioInput = useRef<TextInput>(null);

  // The name serves as the key for reading and for writing: typing "Hi" in the bio calls onChange
  // with { bio: 'Hi' }.
  const field = (name: 'firstName' | 'lastName' | 'bio') => ({
    value: draft[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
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
            inputStyle={styles.bio}
          />
        </View>
      </View>
    </ScreenLayout>
  );
}

/**
 * At rest the 20-point label starts at 20, so its middle is at 30. Risen, the middle is at 19 and
 * the height 16, so it spans 11 to 27 and clears the text, which starts at 28. Change these
 * together with the paddings in the styles.
 */
const RISE = 11;
const RISEN_SCALE = 0.8;
const GLIDE = { duration: 150 };

/**
 * `style` is left out because the box and the input are styled apart. Callers reach the input
 * through inputStyle.
 */
type FloatingLabelInputProps = Omit<InputProps, 'style'> & {
  label: string;
  inputStyle?: StyleProp<TextStyle>;
};

/** A field whose label rests in it while it is empty, and rises to make way for the text. */
function FloatingLabelInput({ label, inputStyle, ...rest }: FloatingLabelInputProps) {
  const { isFocused, inputProps, focusInput } = useField(rest, { label });
  // Spaces count as text here, so a field with a blank entry keeps its label up after losing
  // focus.
  const hasRisen = isFocused || !!rest.value;
  // The shift comes before the scale, so it is a full 11 points and not 0.8 of that.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateY: withTiming(hasRisen ? -RISE : 0, GLIDE) },
      { scale: withTiming(hasRisen ? RISEN_SCALE : 1, GLIDE) },
    ],
  }));

  // The hook's props follow the caller's and win where both set the same one. The drawn label is
  // hidden from screen readers, as the hook receives the label, too.
  return (
    <FieldBox hasRing={isFocused} onPress={focusInput} style={styles.field}>
      <Animated.Text aria-hidden maxFontSizeMultiplier={1.4} style={[styles.label, place]}>
        {label}
      </Animated.Text>
      <TextInput
        underlineColorAndroid={colors.transparent}
        {...rest}
        {...inputProps}
        style={[bareInput, styles.input, inputStyle]}
      />
    </FieldBox>
  );
}

/**
 * The label scales from its left edge, so it stays in line with the text. It ignores touches, so a
 * tap on it reaches the field beneath.
 */
const styles = StyleSheet.create({
  page: { gap: presets[4] },
  field: {
    marginBottom: presets[3],
    paddingTop: 28,
    paddingBottom: 10,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
  },
  label: {
    position: 'absolute',
    top: 20,
    left: presets[3],
    transformOrigin: 'left center',
    pointerEvents: 'none',
    fontFamily: Fonts.Proxima_Bold,
    fontSize: 15,
    lineHeight: 20,
    letterSpacing: 0.8,
    color: colors['blackAlpha-full'],
  },
  input: { textAlignVertical: 'top', fontSize: 17, color: colors['text-primary'] },
  bio: { minHeight: 92 },
});
