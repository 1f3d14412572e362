/*
 * Shows a host's next steps as numbered tips. The bank tip is left out for users who already have
 * a connected Stripe account, and the sharing tip gets its action from `onShare`.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useUserStore } from '@/core/stores/userStore';
import { InformationTip, type Tip } from '@/screens/App/host/onboarding/InformationTip';

const PERFECT: Tip = {
  title: 'Perfect your listing 🧑‍🎨🎨',
  description: 'Get booked quicker when you describe the features and amenities of your space.',
};

const CONNECT: Tip = {
  title: '💰 Connect your bank for fast payments!',
  description: 'Verify your ID and connect your Stripe account to get paid from your bookings.',
};

const SHARE: Tip = {
  title: 'Make your listing viral! ❤️',
  description:
    'Share {linkInline} with friends and post it on social media to get your first bookings & reviews quickly!',
  linkString: 'the link to your listing',
};

/** What helps a new listing to its first guests. */
export function NextSteps({ onShare }: { onShare(): void }) {
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  // Numbers are given below, after the choice, so they have no gap: sharing is step 3 with the
  // bank tip and step 2 without it. The spread copies `SHARE`, leaving the shared constant
  // unchanged.
  const tips = [PERFECT, ...(canBePaid ? [] : [CONNECT]), { ...SHARE, linkAction: onShare }];

  return (
    <View style={styles.steps}>
      <Text role="heading" preset="headline">
        Your next steps:
      </Text>
      <InformationTip tips={tips.map((tip, index) => ({ ...tip, step: index + 1 }))} />
    </View>
  );
}

const styles = StyleSheet.create({ steps: { gap: presets[3] } });
