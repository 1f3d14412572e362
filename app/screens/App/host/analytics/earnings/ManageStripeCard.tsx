/*
 * Renders a card that is one large StripeButton, worded by whether the user in the store has
 * finished Stripe's onboarding. StripeButton does the opening and reports its progress through
 * setLoading; the card turns that into a spinner in the logo's place.
 */
import { Card, colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LagunexSvg, OutlineGlyphIcon } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { StripeButton } from '@/domain/hosting/payouts/StripeButton';

/** The way to the account that the host's earnings are paid into. */
export function ManageStripeCard() {
  // The selector returns a boolean, so the card renders again when the answer changes and not for
  // other changes to the user. A missing user reads as "Connect Stripe".
  const isConnected = useUserStore(({ user }) => !!user?.stripe_account_onboard);
  const [isOpening, setIsOpening] = useState(false);

  return (
    <StripeButton setLoading={setIsOpening} aria-busy={isOpening}>
      <Card style={styles.card}>
        <Text preset="headline" weight="bold" style={styles.words}>
          {isConnected ? 'Manage Stripe' : 'Connect Stripe'}
        </Text>
        <View style={styles.logo}>
          {isOpening ? (
            <ActivityIndicator color={colors['accent-500']} />
          ) : (
            <LagunexSvg icon="StripeLogo" width={20} height={20} color={colors['accent-600']} />
          )}
        </View>
        <OutlineGlyphIcon name="right" size={12} color={colors['text-secondary']} />
      </Card>
    </StripeButton>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});
