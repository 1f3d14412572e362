/*
 * Draws one friend as a row that acts as a single checkbox. The whole row takes the press, and
 * whether it is ticked comes from the parent, which must change selected in answer to onToggle.
 * The photo has an empty label, since the row already speaks the name.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox, moderateScale } from '@/components';
import { getAvatar } from '@/components/utils/user/getAvatar';

/**
 * Only the id is certain. A missing or empty firstname reads "Friend", both on screen and aloud,
 * and an empty email leaves its line out.
 */
export type Friend = {
  id: number;
  img_url?: string | null;
  /** Known only on the list's own screen, like the address. */
  firstname?: string | null;
  email?: string | null;
};

type Props = { friend: Friend; selected: boolean; onToggle(): void };

/** A friend who may add to the list. */
export const Invitee = ({ friend: { img_url, firstname, email }, selected, onToggle }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={selected}
    aria-label={firstname || 'Friend'}
    onPress={onToggle}
    style={styles.row}
  >
    <Image source={getAvatar(img_url)} contentFit="cover" accessibilityLabel="" style={styles.photo} />
    <View style={styles.words}>
      <Text weight="semibold" numberOfLines={1}>
        {firstname || 'Friend'}
      </Text>
      {!!email && (
        <Text preset="subheadline" color="secondary" numberOfLines={1}>
          {email}
        </Text>
      )}
    </View>
    <Checkbox selected={selected} selectedColor={colors['accent-500']} />
  </Touchable>
);

/**
 * Width and height share this one scaled size, which keeps the photo round.
 */
const PHOTO = moderateScale(50);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors['border-secondary'],
  },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1 },
});
