import { Button, colors, presets, radius } from 'korvane';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldBox } from '@/components/form/FieldBox';
import type { InputProps } from '@/components/form/InputProps';
import { useField } from '@/components/form/useField';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';
import { moderateScale } from '@/components/theme/scaling';
import { AiInputActions } from './AiInputActions';
import { AutoTypedInput } from './AutoTypedInput';
import type { RewriteHandle } from './RewriteHandle';
import { TextFieldFoot } from './TextFieldFoot';
import { type SuggestedTextProps, useSuggestedText } from './useSuggestedText';

const LONGEST = 100;
const LIMITS = { shortest: 3, getDurationMs: () => 800 };

type Props = SuggestedTextProps &
  Pick<InputProps, 'onBlur' | 'onFocus'> & {
    ref?: Ref<RewriteHandle>;
    /** As on a card of its own, where a title is edited later. */
    enableNewTitleUI?: boolean;
  };

/** A listing's title, for which the assistant has proposals. */
export function TitleInput({ ref, enableNewTitleUI = false, onBlur, onFocus, ...props }: Props) {
  const text = useSuggestedText(props, LIMITS);
  const { isFocused, inputProps, focusInput } = useField({ onBlur, onFocus }, { label: 'Title' });
  useImperativeHandle(ref, () => ({ rewrite: text.rewrite }));

  const showsRewrite = isFocused && text.canRewrite;
  const field = (
    <FieldBox
      hasRing={isFocused}
      onPress={focusInput}
      style={[styles.box, enableNewTitleUI ? styles.plainBox : styles.blueBox]}
    >
      <AutoTypedInput
        {...inputProps}
        value={text.value}
        written={text.written}
        isTyping={text.isTyping}
        onChangeText={text.write}
        maxLength={LONGEST}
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
      {enableNewTitleUI && text.hasSuggestions && !showsRewrite && !text.isTyping && (
        <Button isLabel size="xs" variant="ghost" rightIcon="vexta-ai" iconColorOverride="accent-500">
          <VextaAiTypography size="sm">Vexta AI</VextaAiTypography>
        </Button>
      )}
    </FieldBox>
  );

  return (
    <View>
      {enableNewTitleUI ? <View style={styles.card}>{field}</View> : field}
      <TextFieldFoot charactersLeft={LONGEST - text.written.length} onBringBack={text.bringBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: presets[3], borderRadius: 16, backgroundColor: colors.white },
  box: { gap: presets[2], paddingVertical: 12, borderWidth: 1, backgroundColor: colors.white },
  blueBox: { minHeight: 80, paddingHorizontal: 20, borderColor: colors.blue, borderRadius: radius.md },
  plainBox: {
    paddingHorizontal: presets[3],
    borderColor: colors['border-primary'],
    borderRadius: moderateScale(12),
  },
  text: { fontSize: 16 },
});
