import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ResponsiveImage } from '@/components';
import {
  buttonToConversationActionMap,
  type ConversationActionType,
} from '@/screens/App/messages/booking/ConversationActionType';

const PICTURE = 40;

type Props = {
  title: string;
  thumbnail?: string;
  /** The day and the state. */
  facts: (string | undefined)[];
  action?: ConversationActionType;
  onPress(): void;
  onActionPress(action: ConversationActionType): void;
};

/** The booking between the two, with the one thing to do about it. */
export function ConversationBookingBar({ title, thumbnail, facts, action, onPress, onActionPress }: Props) {
  const line = facts.filter(Boolean).join(' • ');

  return (
    <View style={styles.bar}>
      <Touchable
        aria-label={`${title}, ${line}`}
        pressedOpacity={0.6}
        onPress={onPress}
        style={styles.booking}
      >
        <ResponsiveImage
          source={thumbnail}
          width={PICTURE}
          height={PICTURE}
          containerStyle={styles.picture}
        />
        <View style={styles.words}>
          <Text preset="subheadline-small" weight="semibold" numberOfLines={1}>
            {title}
          </Text>
          <Text preset="caption" color="secondary" numberOfLines={1}>
            {line}
          </Text>
        </View>
      </Touchable>
      {action !== undefined && (
        <Touchable drawnHeight={36} onPress={() => onActionPress(action)} style={styles.action}>
          <Text preset="subheadline-small" weight="bold" color="white">
            {buttonToConversationActionMap[action]}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[2],
  },
  booking: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: radius.sm },
  words: { flex: 1 },
  action: {
    maxWidth: '60%',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: presets[2] + presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
