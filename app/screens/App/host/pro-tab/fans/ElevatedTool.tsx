/*
 * Renders one tool card as a full-width capsule button or as a row with a picture, as
 * isMobileButton decides. Both shapes derive their lock from unlockCondition: with such a text
 * they are disabled and show it, the button inside its label and the row in a tag on its lower
 * edge. What a press does is up to the caller.
 */
import {
  Button,
  colors,
  Icon,
  presets,
  proTabFans,
  radius,
  shadows,
  Touchable,
  Typography,
  Unlock,
} from 'korvane';
import manageGuests from 'korvane/assets/pro-tab/manage-guests-users.png';
import messageFans from 'korvane/assets/pro-tab/message-fans.png';
import { Image, StyleSheet, View } from 'react-native';
import { ProToolTarget } from '@/core/enums/marketing';
import type { ProToolCard } from '@/screens/App/host/pro-tab/getProTab';

type Props = { tool: ProToolCard; onPress(): void };

/** Pale, but readable, since the label says what unlocks the tool. */
const LOCKED_LOOK = {
  backgroundColor: colors['accent-100'],
  labelColor: 'text-accent',
  typographyProps: { size: 'sm', style: { textAlign: 'center' } },
  style: { opacity: 1, paddingVertical: presets[2] },
} as const;

/** A tool that stands at the top, beside the fans: a button, or a row. */
export function ElevatedTool({ tool, onPress }: Props) {
  const { target, title, isNew, isMobileButton, unlockCondition } = tool;
  // The text itself is the lock: null or an empty one leaves the tool open. The card's isLocked
  // field is not consulted.
  const isLocked = !!unlockCondition;

  if (isMobileButton) {
    // LOCKED_LOOK is spread last, so its props win over those before it; for an open tool the
    // spread of false adds nothing. "Message my fans" with "After 3 stays" reads "Message my fans
    // (After 3 stays)".
    return (
      <Button
        variant="accent"
        size="lg"
        buttonStyle="capsule"
        fullWidth
        disabled={isLocked}
        leftIcon={isLocked ? 'padlock' : undefined}
        onPress={onPress}
        {...(isLocked && LOCKED_LOOK)}
      >
        {isLocked ? `${title} (${unlockCondition})` : title}
      </Button>
    );
  }

  // The tag sits outside the Touchable, so the 0.55 opacity of a locked row does not pale it as
  // well. The spoken label skips absent pieces: "Manage guests", new and locked, gives "Manage
  // guests. New. After 3 stays". Every target but ManageGuests gets the message picture.
  return (
    <View style={styles.frame}>
      <Touchable
        aria-label={[title, isNew && 'New', unlockCondition].filter(Boolean).join('. ')}
        disabled={isLocked}
        pressedOpacity={0.85}
        onPress={onPress}
        style={[styles.row, isLocked && styles.dimmed]}
      >
        <Image
          source={target === ProToolTarget.ManageGuests ? manageGuests : messageFans}
          accessibilityLabel={title ?? undefined}
          style={styles.picture}
        />
        {isNew && (
          <View style={styles.badge}>
            <Typography weight="extrabold" color="white" fontSize={11} lineHeight={16}>
              {proTabFans.fans.fansSection.messageFans.new}
            </Typography>
          </View>
        )}
        <Typography weight="semibold" style={styles.title}>
          {title}
        </Typography>
        <Icon name="caret-right" width={20} color="text-primary" />
      </Touchable>
      {isLocked && (
        <View style={styles.unlock}>
          <Unlock text={unlockCondition} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  dimmed: { opacity: 0.55 },
  picture: { width: 40, height: 40 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.sm,
    backgroundColor: colors['background-accent'],
  },
  title: { flex: 1 },
  // Over the row's lower edge. It grows downwards, since large type would cover the title otherwise.
  unlock: { marginTop: -11, paddingHorizontal: presets[3] },
});
