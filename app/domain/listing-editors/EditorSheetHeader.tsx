/*
 * Lays out the top row of a sheet: an optional icon, a title that is announced as a heading, and a
 * cross that calls onClose.
 */
import { Icon, type IconName, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = { title: string; icon?: IconName; onClose(): void };

/** On top of a sheet in which an editor asks for more, or explains something. */
export const EditorSheetHeader = ({ title, icon, onClose }: Props) => (
  <View style={styles.header}>
    {icon && <Icon name={icon} width={32} />}
    <Typography role="heading" variant="title" size="sm" weight="bold" numberOfLines={2} style={styles.title}>
      {title}
    </Typography>
    <SheetCross onPress={onClose} />
  </View>
);

/**
 * The title takes the width that the others leave, which keeps the cross at the far edge even
 * beside a short title.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
});
