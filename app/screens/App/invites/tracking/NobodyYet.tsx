import { Button, presets, Text } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import Picture from '@/screens/App/invites/drawings/invites-empty.svg';

type Props = { action: string; onPress(): void };

export const NobodyYet = ({ action, onPress }: Props) => (
  <ScrollView contentContainerStyle={styles.notice}>
    <View aria-hidden>
      <Picture width={240} height={190} />
    </View>
    <View style={styles.words}>
      <Text role="heading" preset="title-3" style={styles.line}>
        Looks a bit empty here.
      </Text>
      <Text color="secondary" style={styles.line}>
        Invite your friends to the pool party!
      </Text>
    </View>
    <Button size="lg" buttonStyle="capsule" onPress={onPress} style={styles.button}>
      {action}
    </Button>
  </ScrollView>
);

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[7],
  },
  words: { gap: presets[1] },
  line: { textAlign: 'center' },
  button: { minWidth: 220 },
});
