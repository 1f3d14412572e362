import { colors, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Checkbox, LagunexSvg } from '@/components';
import { optionBox } from './optionBox';

export type OptionCardProps = {
  picture: ReactNode;
  title: string;
  /** In place of a title that reads badly aloud. */
  accessibilityLabel?: string;
  loading?: boolean;
  /** Draws a box, which the whole card ticks. Without it, a card that can be pressed leads on. */
  isTicked?: boolean;
  /** Without it there is nothing to choose here. */
  onPress?(): void;
  /** Under the title. */
  children?: ReactNode;
};

/** One way to pay, or to pay less. */
export function OptionCard(props: OptionCardProps) {
  const { picture, title, accessibilityLabel, loading, isTicked, onPress, children } = props;
  const hasBox = isTicked !== undefined;
  const leadsOn = !hasBox && !!onPress;

  const content = (
    <>
      {picture}
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <Text preset="subheadline" weight="semibold" style={styles.title}>
            {title}
          </Text>
          {loading && (
            <ActivityIndicator accessibilityLabel="Loading" size="small" color={colors['accent-500']} />
          )}
        </View>
        {children}
      </View>
      {hasBox && (
        <Checkbox
          isSquare
          selected={isTicked}
          overrideStyle={!onPress && styles.lockedBox}
          overrideSelectedStyle={!onPress && styles.lockedTick}
        />
      )}
      {leadsOn && <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />}
    </>
  );

  const look = [
    optionBox.box,
    onPress ? optionBox.open : optionBox.closed,
    isTicked && onPress && optionBox.ticked,
  ];
  if (!hasBox && !onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable
      role={hasBox ? 'checkbox' : 'button'}
      aria-checked={isTicked}
      aria-label={accessibilityLabel}
      disabled={!onPress}
      onPress={onPress}
      style={look}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, gap: presets[1] },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
  lockedBox: {
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors['border-primary'],
    backgroundColor: colors['gray-3'],
  },
  lockedTick: { backgroundColor: colors['neutralLight-500'] },
});
