/*
 * Lays out the pieces a step of the cancellation is built from: a picture, a heading, a paragraph
 * and a line with an icon. They hold no state and take what they show as props, so the wording and
 * the order stay with the caller.
 */
import { evenLines, presets, Text, TextGroup } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';

const PICTURE_HEIGHT = 150;

/**
 * The width follows from the height at 4 to 3, so 150 gives 200.
 */
export const StepPicture = ({ icon }: { icon: 'NivloNew' | 'OffSeason' | 'PremiumPool' }) => (
  <LagunexSvg icon={icon} width={(PICTURE_HEIGHT * 4) / 3} height={PICTURE_HEIGHT} style={styles.picture} />
);

export const StepTitle = ({ children }: { children: string }) => (
  <CentredText role="heading" preset="title-3" weight="extrabold">
    {children}
  </CentredText>
);

/** Bold runs may stand in it. */
export const StepText = ({ children }: { children: ReactNode }) => (
  <TextGroup
    preset="subheadline"
    color="secondary"
    textBreakStrategy="balanced"
    style={[styles.centred, evenLines]}
  >
    {children}
  </TextGroup>
);

/**
 * The text takes the width that the icon and the gap leave, so a long one wraps beside the icon
 * and not under it.
 */
export const IconRow = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.row}>
    <LagunexSvg icon={icon} width={20} height={20} />
    <Text preset="subheadline" style={styles.rowText}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 12, paddingVertical: presets[1] },
  rowText: { flex: 1 },
});
