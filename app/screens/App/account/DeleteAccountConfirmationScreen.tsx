import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, LagunexSvg, Screen, Text } from '@/components';
import { useFarewell } from './deletion/useFarewell';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DeleteAccountConfirmationScreen: undefined;
  }
}

export function DeleteAccountConfirmationScreen() {
  const { isAcknowledged, acknowledge } = useFarewell();
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen
      testID="DeleteAccountConfirmationScreen"
      preset="fixed"
      statusBar="dark-content"
      headerLeftType="close"
      headerLeftPress={acknowledge}
      style={{ paddingBottom: bottom + presets[3] }}
    >
      <View style={styles.news}>
        <LagunexSvg icon="DeflatedBall" width={222} height={180} />
        <Text
          role="heading"
          preset="h3"
          weight="bold"
          text="Your account has been deleted."
          style={styles.title}
        />
      </View>
      <Button
        testID="deletionOkay"
        preset="fullWidthPrimary"
        text="Okay"
        disabled={isAcknowledged}
        onPress={acknowledge}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  news: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[4] },
  title: { textAlign: 'center' },
});
