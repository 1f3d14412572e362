import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { InformationTip } from '@/screens/App/host/onboarding/InformationTip';

/** What helps a new listing to its first guests. */
export const NextSteps = ({ onShare }: { onShare(): void }) => (
  <View style={styles.steps}>
    <Text role="heading" preset="headline">
      Your next steps:
    </Text>
    <InformationTip
      tips={[
        {
          step: 1,
          title: 'Perfect your listing 🧑‍🎨🎨',
          description: 'Get booked quicker when you describe the features and amenities of your space.',
        },
        {
          step: 2,
          title: '💰 Connect your bank for fast payments!',
          description: 'Verify your ID and connect your Stripe account to get paid from your bookings.',
        },
        {
          step: 3,
          title: 'Make your listing viral! ❤️',
          description:
            'Share {linkInline} with friends and post it on social media to get your first bookings & reviews quickly!',
          linkString: 'the link to your listing',
          linkAction: onShare,
        },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({ steps: { gap: presets[3] } });
