/*
 * Asks for confirmation in a bottom sheet before a pass is paused. The parent opens it through the
 * ref, and either answer runs the parent's callback and then closes the sheet.
 */
import { colors, PausePoolPassConfirm, type PausePoolPassConfirmProps, presets } from 'korvane';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, horizontalSpacing, type SheetHandle, useScreenHeight } from '@/components';

/**
 * Share of the screen's height up to which the content may grow: 736 on a screen that is 800 high.
 */
const MAX_SHARE = 0.92;

type Props = Pick<PausePoolPassConfirmProps, 'onNevermind' | 'onPause' | 'passName'> & {
  ref: Ref<Pick<SheetHandle, 'dismiss' | 'present'>>;
  cardType: PausePoolPassConfirmProps['type'];
};

export function PausePoolPassBottomSheet({ ref, passName, cardType, onPause, onNevermind }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const screenHeight = useScreenHeight();
  const dismiss = () => sheet.current?.dismiss();
  // The sheet is looked up at the moment of the call, so a call before it has mounted does
  // nothing.
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.present(), dismiss }));

  return (
    <CustomSheet
      isModal
      enableDynamicResize
      useScrollView
      hideSpacing
      name="PausePoolPass"
      sheetRef={sheet}
      maxDynamicContentSize={MAX_SHARE * screenHeight}
      sheetBackgroundColor={colors['background-secondary']}
    >
      <View style={styles.content}>
        <PausePoolPassConfirm
          passName={passName}
          type={cardType}
          onNevermind={() => {
            onNevermind();
            dismiss();
          }}
          onPause={() => {
            // Nothing is awaited here: the sheet closes even while the parent's work is still
            // under way.
            onPause();
            dismiss();
          }}
        />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
