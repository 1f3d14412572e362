/*
 * Lays a heading, with an optional line under it, beside a user's avatar, and keeps no state or
 * handlers of its own.
 */
import { presets, Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { horizontalSpacing } from '@/components/theme/spacing';

type HeaderWithAvatarProps = {
  title: string;
  /**
   * Null, undefined and an empty string all leave this line out, while the spacer above it stays.
   */
  subtitle?: string | null;
  /** The address of the other person's photo. */
  userImage?: string | null;
};

export function HeaderWithAvatar({ title, subtitle, userImage }: HeaderWithAvatarProps) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text role="heading" preset="title-2" weight="bold">
          {title}
        </Text>
        <Spacer height={2} />
        {!!subtitle && (
          <Text preset="subheadline" color="secondary" weight="regular">
            {subtitle}
          </Text>
        )}
      </View>
      <UserAvatar profileImg={userImage} />
    </View>
  );
}

/**
 * `words` takes the width that the avatar leaves, so a long title wraps instead of pushing the
 * avatar out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  words: { flex: 1 },
});
