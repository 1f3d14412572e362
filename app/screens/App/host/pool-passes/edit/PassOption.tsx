/*
 * Draws one choice of a question as a bordered card, with an optional icon, description and lock.
 * It keeps no state: the parent says whether it is selected and decides what a press does. A
 * locked option still takes presses, so that the parent can explain the lock.
 */
import { colors, Icon, type IconName, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = {
  label: string;
  description?: string;
  icon?: IconName;
  /** "checkbox" where several can be chosen. */
  role?: 'checkbox' | 'radio';
  selected: boolean;
  /** Marked with a lock. A press should say why it changes nothing. */
  locked?: boolean;
  onPress(): void;
};

export function PassOption({ label, description, icon, role = 'radio', selected, locked, onPress }: Props) {
  // The label joins the parts that exist, such as "Weekends, Saturday and Sunday, locked", and the
  // filter drops the missing ones. Without the last part, a screen reader would say nothing of the
  // lock.
  return (
    <Touchable
      role={role}
      aria-checked={selected}
      aria-label={[label, description, locked && 'locked'].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      {icon && <Icon name={icon} width={24} color={selected ? 'accent-500' : 'secondary'} />}
      <Typography size="sm" weight="semibold" style={styles.text}>
        {label}
      </Typography>
      {!!description && (
        <Typography size="xs" color="text-secondary" style={styles.text}>
          {description}
        </Typography>
      )}
      {locked && <Icon name="lock" width={16} color="secondary" style={styles.lock} />}
    </Touchable>
  );
}

/**
 * The lock is placed absolutely, so the words stay centred with or without it. The minimum height
 * lets the card grow with large type.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: presets[2],
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-elevated'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  text: { textAlign: 'center' },
  lock: { position: 'absolute', top: presets[2], right: presets[2] },
});
