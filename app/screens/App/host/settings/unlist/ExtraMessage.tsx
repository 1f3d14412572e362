/*
 * Collects a reason in the host's own words and writes each change to the shared settings store,
 * so `onSubmit` passes no text. Submitting is possible only once the store holds a message.
 */
import { colors, Spacer } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { StaticTextAreaInput } from '@/components/form/StaticTextAreaInput';
import { SheetScroll } from '@/components/sheet/SheetScroll';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { ReasonStep } from './ReasonStep';

type Props = { isPause?: boolean; onSubmit(): void };

/** For a reason of the host's own. What they write is kept until the listing's settings are loaded anew. */
export function ExtraMessage({ isPause = false, onSubmit }: Props) {
  // Text of spaces alone is stored as undefined, so "   " leaves the button disabled, while " leak
  // " is kept with its spaces.
  const message = useListingSettingsStore(({ customSettings }) => customSettings.statusOtherReason);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  // Frozen on mounting as the default of the input, which keeps its own text from then on. Text
  // from an earlier visit reappears if the store still has it.
  const [former] = useState(message);
  const title = `Let us know why you're ${isPause ? 'pausing' : 'deactivating'}`;

  return (
    <ReasonStep title={title} action={{ text: 'Submit', disabled: !message, onPress: onSubmit }}>
      <SheetScroll showsVerticalScrollIndicator={false}>
        <Spacer height={2} />
        <StaticTextAreaInput
          isBottomSheet
          hideRemainingChars
          rules={{ placeholder: '', characterLimit: 3000 }}
          placeholderTextColor={colors['text-secondary']}
          defaultValue={former}
          overrideStyle={styles.box}
          extraProps={{ accessibilityLabel: title, autoFocus: true }}
          handleOnChange={(text) => setCustomSettings('statusOtherReason', text.trim() ? text : undefined)}
        />
      </SheetScroll>
    </ReasonStep>
  );
}

const styles = StyleSheet.create({ box: { minHeight: 160, borderWidth: 0 } });
