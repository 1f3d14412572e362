/*
 * Draws a sheet with an icon, a title, optional content, a description and one or two buttons. The
 * parent owns the ref and opens the sheet through it, while the sheet uses the same ref to close
 * itself. The main button closes it unless `customOnPress` is given, which then has to do the
 * closing.
 */
import { colors, presets, Text } from 'korvane';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  icon: IconName;
  /** Large and blue, above centred words. */
  iconCentered?: boolean;
  title: string;
  description: string;
  buttonCta: string;
  /** In place of closing the sheet. */
  customOnPress?(): void;
  /** These two together make a second button. */
  secondaryButtonCta?: string;
  secondaryButtonOnPress?(): void;
  /**
   * Drawn between the title and the description. It may return false to show nothing there.
   */
  extraRender?(): ReactNode;
};

/**
 * A question or a message about the host's passes. Only its buttons close it, or the phone's back button, which changes
 * nothing.
 */
export function HostMembershipDynamicSheet({
  sheetRef,
  icon,
  iconCentered = false,
  title,
  description,
  buttonCta,
  customOnPress,
  secondaryButtonCta,
  secondaryButtonOnPress,
  extraRender,
}: Props) {
  // Added to the bottom padding so that the buttons stay clear of the phone's home indicator.
  const { bottom } = useSafeAreaInsets();
  // False when the icon isn't centred, which React Native accepts as no style.
  const centred = iconCentered && styles.centred;

  // Swiping is turned off so that a question isn't dismissed by accident. The back button merely
  // dismisses the sheet and doesn't run `customOnPress`, so it can't confirm anything.
  return (
    <CustomSheet
      sheetRef={sheetRef}
      hideHandle
      enableGestureToClose={false}
      onRequestClose={() => sheetRef.current?.dismiss()}
      accessibilityLabel={title}
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        {iconCentered ? (
          <View style={styles.icon}>
            <LagunexSvg icon={icon} width={44} height={44} color={colors['accent-500']} />
          </View>
        ) : (
          <LagunexSvg icon={icon} />
        )}
        <Text role="heading" preset="title-3" weight="bold" style={centred}>
          {title}
        </Text>
        {extraRender?.()}
        <Text color="secondary" style={centred}>
          {description}
        </Text>
        <View style={styles.buttons}>
          <Button
            preset="fullWidthBlack"
            text={buttonCta}
            onPress={customOnPress ?? (() => sheetRef.current?.dismiss())}
          />
          {secondaryButtonCta && secondaryButtonOnPress && (
            <Button preset="fullWidthGhost" text={secondaryButtonCta} onPress={secondaryButtonOnPress} />
          )}
        </View>
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  icon: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1], paddingTop: presets[2] },
});
