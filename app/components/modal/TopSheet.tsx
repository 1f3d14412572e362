/*
 * Places a full-width panel at the top of a `ModalView`, which slides it in from above and handles
 * the backdrop and closing. The owner holds `visible`; on closing, the backdrop goes at once while
 * the panel takes 200 ms to slide out.
 */
import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { ModalView } from './ModalView';

type TopSheetProps = {
  visible: boolean;
  onClose?(): void;
  /**
   * Counts the top inset and the paddings too: 160 with a top inset of 47 leaves 113, less the
   * paddings, for the children. What does not fit is clipped.
   */
  customHeight?: number | `${number}%`;
  accessibilityLabel?: string;
  children?: ReactNode;
};

/** A panel that slides down from the top edge, for a notice or a quick choice. */
export function TopSheet({
  visible,
  onClose,
  customHeight = '20%',
  accessibilityLabel,
  children,
}: TopSheetProps) {
  const { top, left, right, bottom } = useSafeAreaInsets();
  // Caps a large `customHeight`: a screen of 800 with a bottom inset of 34 stops the panel at 766.
  const maxHeight = useScreenHeight() - bottom;

  return (
    <ModalView
      isVisible={visible}
      animation="slideDown"
      duration={200}
      dropsBackdropAtOnce
      accessibilityLabel={accessibilityLabel}
      onBackdropPress={onClose}
      style={styles.frame}
    >
      <View style={[styles.panel, { height: customHeight, maxHeight }]}>
        <View style={[styles.content, { marginTop: top, marginLeft: left, marginRight: right }]}>
          {children}
        </View>
      </View>
    </ModalView>
  );
}

/**
 * `frame` is applied after `ModalView`'s own frame style, so it replaces the vertical centring
 * there and holds the panel against the top edge.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-start' },
  panel: {
    width: '100%',
    padding: verticalSpacing.midLarge,
    paddingTop: verticalSpacing.small,
    borderBottomLeftRadius: moderateScale(12),
    borderBottomRightRadius: moderateScale(12),
    backgroundColor: colors.white,
  },
  content: { flex: 1, overflow: 'hidden' },
});
