/*
 * Draws one radio option whose body changes parent with the choice. Before it is chosen, the
 * children sit inside the Touchable and a press on them counts as choosing; afterwards they are
 * rendered beside it, so their own controls receive the presses. Since the parent differs, React
 * mounts the children anew on a switch, and local state inside them is lost.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioController } from '@/components/controls/RadioController';

type Props = { title: string; isChosen: boolean; onChoose(): void; children: ReactNode };

/** One of the two ways to charge for a day. Until it is chosen, all of it can be pressed. */
export const FullDayOption = ({ title, isChosen, onChoose, children }: Props) => (
  <View style={[styles.option, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} aria-label={title} onPress={onChoose}>
      <View style={styles.heading}>
        <Text weight="bold" style={styles.title}>
          {title}
        </Text>
        <RadioController isSelected={isChosen} size={24} />
      </View>
      {!isChosen && children}
    </Touchable>
    {isChosen && children}
  </View>
);

/**
 * The chosen style replaces the border color alone, so choosing an option doesn't shift the
 * layout.
 */
const styles = StyleSheet.create({
  option: {
    paddingVertical: presets[2],
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
  },
  chosen: { borderColor: colors['border-accent'] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: MIN_TARGET },
  title: { flex: 1 },
});
