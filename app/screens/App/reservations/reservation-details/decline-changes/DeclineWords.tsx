/*
 * Lays out one writing step of declining: a heading, a text area and the button that goes on. It
 * holds no state, so the screen around it owns the text and decides what submitting does, be it
 * opening the next step or sending the refusal.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, ScreenLayout, StaticTextAreaInput } from '@/components';

type Props = {
  title: string;
  subtitle: string;
  placeholder: string;
  /** Goes out as it was typed. */
  text: string;
  onChangeText(text: string): void;
  /**
   * Left out by a step that sends nothing; the text then stays editable and the button shows no
   * loading.
   */
  isSending?: boolean;
  onSubmit(): void;
};

/** A step of declining in which something is written. */
export function DeclineWords({
  title,
  subtitle,
  placeholder,
  text,
  onChangeText,
  isSending,
  onSubmit,
}: Props) {
  // Spaces alone keep the button disabled, but the trimming is only for that check: the owner
  // keeps the text untrimmed.
  return (
    <ScreenLayout
      title="Decline changes"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.body }}
      footer={
        <View style={styles.footer}>
          <Button
            preset="fullWidthPrimary"
            text="Decline reservation change"
            disabled={!text.trim()}
            loading={isSending}
            onPress={onSubmit}
          />
        </View>
      }
    >
      <View style={styles.words}>
        <Text role="heading" preset="title-3" weight="bold">
          {title}
        </Text>
        <Text color="secondary">{subtitle}</Text>
      </View>
      <StaticTextAreaInput
        rules={{ placeholder }}
        value={text}
        handleOnChange={onChangeText}
        extraProps={{ accessibilityLabel: title, editable: !isSending }}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  words: { gap: presets[1] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
