/*
 * Lists the friends with checkboxes and lets the guest pick some to remove or go on to invite
 * more. The picked ids live here until the button hands them to onRemove; the removal itself is
 * the parent's, which reports it back through isRemoving. The rows and the count in the heading
 * come from the friends prop.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, InlineLink } from '@/components';
import { type Friend, Invitee } from './Invitee';

type Props = {
  friends: readonly Friend[];
  isRemoving: boolean;
  onRemove(ids: number[]): void;
  onInvite(): void;
};

export function SeeList({ friends, isRemoving, onRemove, onInvite }: Props) {
  // Declared above the early return for isRemoving, so the selection outlasts the spinner and a
  // failed removal can be repeated with one press.
  const [chosen, setChosen] = useState<number[]>([]);

  // Works on the latest ids, so two quick presses both count. From 1 and 2, pressing 1 leaves 2;
  // pressing it again gives 2, 1, the order in which onRemove gets them.
  const toggle = (id: number) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]));

  // The spinner takes the place of rows and button, so nothing can be picked or sent twice
  // meanwhile.
  if (isRemoving) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator accessibilityLabel="Removing" size="large" color={colors['accent-500']} />
      </View>
    );
  }

  return (
    <>
      <View style={styles.header}>
        <Text role="heading" preset="title-3" weight="bold">
          Friends ({friends.length})
        </Text>
        <InlineLink onPress={onInvite}>Invite friends</InlineLink>
      </View>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {friends.map((friend) => (
          <Invitee
            key={friend.id}
            friend={friend}
            selected={chosen.includes(friend.id)}
            onToggle={() => toggle(friend.id)}
          />
        ))}
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button
          preset={chosen.length > 0 ? 'fullWidthSummerSun' : 'fullWidthPrimary'}
          text="Remove selected"
          disabled={chosen.length === 0}
          onPress={() => onRemove(chosen)}
        />
      </View>
    </>
  );
}

const MARGIN = horizontalSpacing.midLarge;

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
    paddingHorizontal: MARGIN,
    paddingVertical: presets[2],
  },
  rows: { paddingHorizontal: MARGIN, paddingBottom: presets[3] },
  footer: {
    paddingHorizontal: MARGIN,
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
