/*
 * Draws a question mark button and the modal sheet that it opens through a ref. Whether the sheet
 * is open is not kept in state here, so a parent learns of it only through `onPress` and
 * `onClose`. The title serves three times: as the sheet's heading and as the spoken label of both
 * the button and the sheet.
 */
import { colors, presets, Touchable, Typography } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  title: string;
  description: string;
  snapPoints?: (string | number)[];
  /** Before the sheet opens. */
  onPress?(): void;
  onClose?(): void;
  children?: ReactNode;
};

/**
 * Kept outside the component, so that the default is the same array at every draw.
 */
const SNAP_POINTS = ['30%', '90%'];

/** A question mark that explains what it stands beside. */
export function InfoIconSheet({
  title,
  description,
  snapPoints = SNAP_POINTS,
  onPress,
  onClose,
  children,
}: Props) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Touchable
        aria-label={title}
        drawnHeight={ICON}
        onPress={() => {
          onPress?.();
          // With no sheet in the ref nothing opens, though `onPress` has been called by then.
          sheet.current?.present();
        }}
      >
        <OutlineGlyphIcon name="questioncircleo" size={ICON} color={colors['accent-500']} />
      </Touchable>
      <BottomSheet
        isModal
        forwardRef={sheet}
        snapPoints={snapPoints}
        backdropBehavior="close"
        dismissPreset="rightX"
        accessibilityLabel={title}
        onClose={onClose}
      >
        <SheetScroll contentContainerStyle={styles.body}>
          <Typography role="heading" variant="title" size="lg">
            {title}
          </Typography>
          <Typography color="secondary">{description}</Typography>
          {children}
        </SheetScroll>
      </BottomSheet>
    </>
  );
}

/**
 * The component can use this from above because it reads it only when drawn, after the module has
 * loaded.
 */
const ICON = 20;

const styles = StyleSheet.create({
  body: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, backgroundColor: colors.white },
});
