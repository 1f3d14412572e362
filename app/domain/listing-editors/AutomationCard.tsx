/*
 * Draws a card with an icon, a title and a status line on one side and its controls on the other.
 * What the controls are depends on isConfigured: a single button for setting up, or a pencil with
 * an optional switch. The card keeps no state of its own, so the switch and the status text change
 * only when the parent passes new props.
 */
import { Card, colors, Icon, IconButton, type IconName, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CustomToggle } from '@/components/controls/CustomToggle';

type AutomationCardProps = {
  title: string;
  /** With `showIndicator`, "active" or "inactive" in it colours the dot. */
  eventDescription: string;
  isConfigured: boolean;
  icon?: IconName;
  onEdit(): void;
  /**
   * Optional: without it the button is still drawn, and a press does nothing.
   */
  onSetup?(): void;
  /** The switch needs both of these. */
  onToggle?(isEnabled: boolean): void;
  isEnabled?: boolean;
  showIndicator?: boolean;
};

/** Something that a listing does for its host: to be set up first, then to be changed or switched. */
export function AutomationCard({
  title,
  eventDescription,
  isConfigured,
  icon,
  onEdit,
  onSetup,
  onToggle,
  isEnabled,
  showIndicator = false,
}: AutomationCardProps) {
  function renderRightAction() {
    // Setup comes alone: neither the pencil nor the switch appears before it, even if onToggle and
    // isEnabled are passed.
    if (!isConfigured)
      return (
        <Touchable aria-label={`Set up ${title}`} onPress={() => onSetup?.()} style={styles.setup}>
          <Typography weight="bold" color="text-accent">
            Set up
          </Typography>
        </Touchable>
      );
    // The switch tests isEnabled by type and not by truth, so false still draws a switch that is
    // off, and only a missing value leaves it out.
    return (
      <>
        <IconButton icon="pencil" accessibilityLabel={`Edit ${title}`} onPress={() => onEdit()} />
        {onToggle && typeof isEnabled === 'boolean' && (
          <CustomToggle
            accessibilityLabel={title}
            value={isEnabled}
            onValueUpdated={onToggle}
            backgroundColorActive={colors['background-accent']}
            thumbColorActive={colors.white}
          />
        )}
      </>
    );
  }

  return (
    <Card style={styles.card}>
      <View style={styles.subject}>
        {icon && (
          <View style={styles.icon}>
            <Icon name={icon} width={32} color="blackAlpha-full" />
          </View>
        )}
        <View style={styles.words}>
          <Typography weight="bold" emphasized>
            {title}
          </Typography>
          <View style={styles.status}>
            {showIndicator && (
              <View style={[styles.dot, { backgroundColor: getStatusColor(eventDescription) }]} />
            )}
            <Typography weight="medium" color="text-secondary" style={styles.description}>
              {eventDescription}
            </Typography>
          </View>
        </View>
      </View>

      <View style={styles.actions}>{renderRightAction()}</View>
    </Card>
  );
}

/**
 * The colour follows the wording, in any case of letters, so rewording a description can change
 * its dot. "Not set up" holds neither word and gets the secondary colour.
 */
function getStatusColor(description: string) {
  const words = description.toLowerCase();
  // This has to come first, because "inactive" contains "active" and would otherwise get the
  // success colour.
  if (words.includes('inactive')) return colors['text-warning'];
  return words.includes('active') ? colors['text-success'] : colors['text-secondary'];
}

/**
 * The words ask for 170 and the gap for 12, so controls 100 wide stay beside them from an inner
 * width of 282. Below that they wrap, and their automatic left margin keeps them at the right edge
 * on either line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    // Where a narrow phone leaves the words no room beside the controls, these go below.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: presets[2],
    marginBottom: presets[3],
    borderRadius: 24,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-secondary'],
  },
  subject: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 170,
  },
  icon: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  status: { flexDirection: 'row', gap: presets[2] },
  // In the middle of the first line.
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4 },
  description: { flexShrink: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
  setup: { minHeight: 44, justifyContent: 'center' },
});
