import { Button, colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';
import { moderateScale } from '@/components/theme/scaling';
import { AiInputActions } from './AiInputActions';
import { AutoTypedInput } from './AutoTypedInput';
import { TextFieldFoot } from './TextFieldFoot';
import { type AssistedFieldProps, useAssistedField } from './useAssistedField';

const TITLE = { label: 'Title', shortest: 3, longest: 100, getDurationMs: () => 800 };

type Props = AssistedFieldProps & {
  /** For where a title is edited later: without the blue frame, and a mere suggestion says that it is one. */
  enableNewTitleUI?: boolean;
};

/** A listing's title, for which the assistant has proposals. */
export function TitleInput({ enableNewTitleUI = false, ...props }: Props) {
  const { text, showsRewrite, boxProps, inputProps, footProps } = useAssistedField(props, TITLE);

  return (
    <View>
      <FieldBox {...boxProps} style={[styles.box, enableNewTitleUI ? styles.plainBox : styles.blueBox]}>
        <AutoTypedInput
          {...inputProps}
          // A long title wraps, but has no lines of its own: the return key would give it some.
          onChangeText={(typed) => text.write(typed.replaceAll('\n', ' '))}
          placeholder="Enter a title"
          textStyle={styles.text}
        />
        {showsRewrite && (
          <AiInputActions
            showRewriteButton
            showVextaLabel={false}
            isTyping={text.isTyping}
            canRewrite={text.canRewrite}
            onRewrite={text.rewrite}
          />
        )}
        {enableNewTitleUI && text.hasSuggestions && !showsRewrite && (
          <View aria-hidden={text.isTyping} style={text.isTyping && styles.badgeToCome}>
            <Button isLabel size="xs" variant="ghost" rightIcon="vexta-ai" iconColorOverride="accent-500">
              <VextaAiTypography size="sm">Vexta AI</VextaAiTypography>
            </Button>
          </View>
        )}
      </FieldBox>
      <TextFieldFoot {...footProps} isOnlySuggested={enableNewTitleUI && text.isOnlySuggested} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: presets[2], paddingVertical: 12, borderWidth: 1, backgroundColor: colors.white },
  blueBox: {
    minHeight: 80,
    paddingHorizontal: 20,
    borderColor: colors['border-accent'],
    borderRadius: radius.md,
  },
  plainBox: {
    // Keeps room for the assistant's badge, which comes later.
    minHeight: 58,
    paddingHorizontal: presets[3],
    borderColor: colors['border-primary'],
    borderRadius: moderateScale(12),
  },
  badgeToCome: { opacity: 0 },
  text: { fontSize: 16 },
});
