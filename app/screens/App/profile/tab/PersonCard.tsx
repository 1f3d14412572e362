/*
 * Shows the user's avatar and name with a button that leads to the form for the public profile.
 * The user and the state of the membership come from the store through separate selectors, so the
 * card is redrawn when a save updates the stored user. It also works without a user, since each
 * part of the name may be missing.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, UserAvatar, useAppNavigation } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { WaterCard } from './WaterCard';

export function PersonCard() {
  const navigation = useAppNavigation();
  const user = useUserStore((state) => state.user);
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  // Missing and empty parts are dropped before the join: "Ann" without a last name gives "Ann"
  // with no space after it, and with neither part the result is "", which brings up the welcome.
  const name = [user?.firstname, user?.lastname].filter(Boolean).join(' ');

  return (
    <WaterCard>
      <View style={styles.person}>
        <View style={styles.ring}>
          <UserAvatar
            user={user}
            size="m"
            isLagunexPremium={isMember}
            badgeIcon="LagunexPremium"
            config={{ isCurrentProfile: true }}
          />
        </View>
        <View style={styles.words}>
          <Text preset="title-3" numberOfLines={2}>
            {name || 'Welcome!'}
          </Text>
          <Button
            preset="smallPrimary"
            text="Edit profile"
            testID="editProfile"
            onPress={() => navigation.navigate('EditPublicInfo')}
          />
        </View>
      </View>
    </WaterCard>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: presets[3] },
  ring: {
    padding: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: presets[2] },
});
