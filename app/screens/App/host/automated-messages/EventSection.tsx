/*
 * Shows when a message goes out, either as a radio group of events or, for a message bound to its
 * event, as a locked row. The choice itself lives in the parent, which passes the selected type
 * and hears of a press through onSelect. A locked row never calls onSelect; pressing it shows a
 * tooltip that explains why the event can't be changed.
 */
import { colors, Icon, presets, RadioSelector, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LockTooltip } from '@/components';
import type { AutomatedMessageEventType } from '@/core/enums/messages';
import { useLockTooltip } from './useLockTooltip';

type Event = { eventType: AutomatedMessageEventType; eventName: string; eventDescription: string };

type Props = {
  /** The events to choose from, or the one that the message is bound to. */
  events: readonly Event[];
  /**
   * Undefined leaves every radio button unmarked.
   */
  selected: AutomatedMessageEventType | undefined;
  isLocked: boolean;
  onSelect(event: AutomatedMessageEventType): void;
};

/** When a message is sent. */
export function EventSection({ events, selected, isLocked, onSelect }: Props) {
  // The parent narrows the events to the bound one in this case, so one row is expected. An empty
  // list draws nothing.
  if (isLocked) {
    return events.map(({ eventType, eventDescription }) => (
      <LockedEvent key={eventType} description={eventDescription} />
    ));
  }

  return (
    <View role="radiogroup" aria-label="When it's sent" style={styles.choices}>
      {events.map(({ eventType, eventName, eventDescription }) => (
        <RadioSelector
          key={eventType}
          label={eventName}
          description={eventDescription}
          selected={eventType === selected}
          onPress={() => onSelect(eventType)}
        />
      ))}
    </View>
  );
}

/**
 * A component of its own because it calls a hook, which may run neither after the early return
 * above nor inside its map. Each row so has its own tooltip state.
 */
function LockedEvent({ description }: { description: string }) {
  const { visible, show } = useLockTooltip();

  return (
    <LockTooltip
      visible={visible}
      message="This message always goes with this event. You can change what it says."
    >
      <Touchable aria-label={`${description}, locked`} onPress={show} style={styles.locked}>
        <Icon name="clock-countdown" width={24} />
        <Typography weight="medium" style={styles.description}>
          {description}
        </Typography>
        <Icon name="lock" width={20} color="secondary" />
      </Touchable>
    </LockTooltip>
  );
}

const styles = StyleSheet.create({
  choices: { gap: presets[2] },
  locked: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: 12,
    backgroundColor: colors['background-tertiary'],
  },
  description: { flex: 1 },
});
