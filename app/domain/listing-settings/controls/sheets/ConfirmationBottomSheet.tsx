/*
 * Draws a sheet with an icon, a title, up to two lines of text and one or two buttons, plus a
 * close button in the corner. It holds no state: the caller presents the sheet through the ref,
 * and each press goes straight to one of the caller's handlers. No press dismisses the sheet here,
 * so a handler that should end it has to do that itself.
 */
import { Icon, IconButton, type IconName, presets, Typography } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SettingSheet } from './SettingSheet';
import { SettingSheetButton } from './SettingSheetButton';

type ConfirmationBottomSheetProps = {
  forwardRef: Ref<SheetHandle>;
  /**
   * Runs when the corner button is pressed. It isn't handed to the sheet, so it is no general
   * signal that the sheet has gone.
   */
  onClose(): void;
  title: string;
  description?: string;
  /**
   * Should differ from the description, because each text is also the key of its line. Either may
   * be missing or empty, and then no line is drawn for it.
   */
  subDescription?: string;
  icon?: IconName;
  primaryActionText: string;
  /**
   * Called without arguments: the press is wrapped, so the handler gets no event.
   */
  onPrimaryPress(): void;
  /** The second button needs both. */
  secondaryActionText?: string;
  /**
   * Given without a text, or the other way round, it leaves the second button out.
   */
  onSecondaryPress?(): void;
};

/** Tells one thing, and offers the way on. */
export function ConfirmationBottomSheet({
  forwardRef,
  onClose,
  title,
  description,
  subDescription,
  icon = 'check-circle',
  primaryActionText,
  onPrimaryPress,
  secondaryActionText,
  onSecondaryPress,
}: ConfirmationBottomSheetProps) {
  // The title is used twice, once for the sheet itself and once as the visible heading.
  return (
    <SettingSheet forwardRef={forwardRef} title={title}>
      <View style={styles.content}>
        <IconButton
          icon="x"
          size="xs"
          iconColor="secondary"
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        />
        <Icon name={icon} width={moderateScale(40)} />
        <View style={styles.words}>
          <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.centred}>
            {title}
          </Typography>
          {[description, subDescription].map(
            (text) =>
              !!text && (
                <Typography key={text} color="text-secondary" style={styles.centred}>
                  {text}
                </Typography>
              ),
          )}
        </View>
        <View style={styles.actions}>
          <SettingSheetButton onPress={() => onPrimaryPress()}>{primaryActionText}</SettingSheetButton>
          {!!secondaryActionText && onSecondaryPress && (
            <SettingSheetButton onPress={() => onSecondaryPress()}>{secondaryActionText}</SettingSheetButton>
          )}
        </View>
      </View>
    </SettingSheet>
  );
}

/**
 * The close button is positioned absolutely, so it takes no room in the column, and its zIndex
 * keeps it above the content. The actions stretch because the column centres its children, which
 * would otherwise shrink them to their own width.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[5],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  close: { position: 'absolute', top: presets[3], right: presets[3], zIndex: 1 },
  words: { gap: presets[1] },
  centred: { textAlign: 'center' },
  actions: { alignSelf: 'stretch', gap: 12, marginTop: presets[2] },
});
