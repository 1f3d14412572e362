/*
 * Draws one quick filter as a pill that either opens a sheet or toggles in place. The definition
 * supplies the icon, the accent and the kind of press, while the caller supplies the current label
 * and whether it is selected. A press hands the definition back, so one handler can serve several
 * pills.
 */
import { colors, Icon, presets, radius, Touchable, Typography } from 'korvane';
import { memo } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import type { QuickFilterDefinition } from '@/domain/search/quick-filters/quickFilterDefinitions';
import { PILL_HEIGHT } from '@/screens/App/explore/tabs/stripLook';
import { QuickFilterTestIds } from './QuickFilterTestIds';

export type QuickFilterPillItem = {
  definition: QuickFilterDefinition;
  label: string;
  isSelected: boolean;
};

type Props = QuickFilterPillItem &
  Pick<ViewProps, 'onLayout'> & { onItemPress(definition: QuickFilterDefinition): void };

/**
 * `memo` skips a redraw only while `definition` and both handlers keep their identity between the
 * parent's renders.
 */
export const QuickFilterPill = memo(function QuickFilterPill({
  definition,
  label,
  isSelected,
  onItemPress,
  onLayout,
}: Props) {
  const { key, icon, unselectedLabel, opensSheet, accentColor = 'text-accent' } = definition;
  // The selected background appends `0F` to this colour as its alpha, 15 of 255 or about 6%, so
  // the colour has to be a six-digit hex string.
  const accent = colors[accentColor];
  // Colours the label and the caret; the icon takes the accent instead when selected.
  const ink = isSelected ? 'text-primary' : 'text-secondary';

  return (
    <Touchable
      role={opensSheet ? 'button' : 'checkbox'}
      aria-checked={opensSheet ? undefined : isSelected}
      // "Swim +2" alone would not say of what.
      aria-label={label === unselectedLabel ? label : `${unselectedLabel}: ${label}`}
      pressedOpacity={0.7}
      drawnHeight={PILL_HEIGHT}
      onPress={() => onItemPress(definition)}
      onLayout={onLayout}
      testID={QuickFilterTestIds.pill(key, isSelected)}
      style={[styles.pill, isSelected && { borderColor: accent, backgroundColor: `${accent}0F` }]}
    >
      <Icon name={icon} width={20} color={isSelected ? accent : colors['text-secondary']} />
      <Typography size="sm" weight="semibold" color={ink} numberOfLines={1}>
        {label}
      </Typography>
      {opensSheet && <Icon name="caret-down" width={12} color={colors[ink]} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1] * 1.5,
    minHeight: PILL_HEIGHT,
    paddingHorizontal: presets[3] - 2,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-primary'],
  },
});
