import { colors, presets, radius, textPresets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { ghostLogin } from '@/core/session/ghostLogin';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { backButton } from '@/platform/backButton';

export function GhostLogin({ onBack }: { onBack(): void }) {
  const [text, setText] = useState('');

  useEffect(
    () =>
      backButton.onPress(() => {
        onBack();
        return true;
      }),
    [onBack],
  );

  const submit = () => {
    const token = decodeToken(text);
    if (token) return void ghostLogin(token);
    showToast({
      type: ToastTypes.API_ERROR,
      text1: token === undefined ? 'This access token cannot be read' : 'Please enter an access token',
    });
  };

  return (
    <ScreenLayout title="Ghost Login" onBack={onBack} addHorizontalSpacing>
      <TextInput
        aria-label="Access Token"
        placeholder="Access Token"
        placeholderTextColor={colors['text-tertiary']}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="go"
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        style={styles.field}
      />
      <Button text="Ghost login" onPress={submit} />
    </ScreenLayout>
  );
}

function decodeToken(text: string) {
  try {
    return decodeURIComponent(text).trim();
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({
  field: {
    ...textPresets.proxima.body,
    minHeight: 52,
    marginVertical: presets[3],
    paddingHorizontal: presets[3],
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: colors['border-primary'],
    outlineColor: colors['border-accent'],
    color: colors['text-primary'],
  },
});
