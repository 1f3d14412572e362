import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  DoubleTapGuard,
  InlineLink,
  LagunexSvg,
  Loader,
  Screen,
  Text,
  useAppNavigation,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { LAGUNEX_ZENDESK, PRIVACY_POLICY } from '@/core/constants';
import { Consequence } from './deletion/Consequence';
import { useDeleteAccount } from './deletion/useDeleteAccount';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DeleteAccountScreen: undefined;
  }
}

export function DeleteAccountScreen() {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const [deleteAccount, isDeleting] = useDeleteAccount();

  function openPrivacyPolicy() {
    SegmentService.client?.accountDeletionUserViewedPrivacyPolicy({});
    navigation.navigate('WebViewComponent', { url: PRIVACY_POLICY, testID: 'privacyPolicyTitle' });
  }

  function openSupport() {
    SegmentService.client?.accountDeletionUserPressedContactSupport({});
    navigation.navigate('WebViewComponent', { url: LAGUNEX_ZENDESK, testID: 'helpCenter' });
  }

  return (
    <Screen
      testID="DeleteAccountScreen"
      preset="scroll"
      statusBar="dark-content"
      style={[styles.page, { paddingBottom: bottom + presets[4] }]}
    >
      <View style={styles.opening}>
        <LagunexSvg icon="DeflatedBall" />
        <Text
          role="heading"
          preset="h2"
          weight="bold"
          text="We're sad to see you go"
          style={styles.centred}
        />
        <Text preset="h5" weight="regular" color={colors['text-secondary']} style={styles.centred}>
          Here’s a few things you should know before you confirm deletion
        </Text>
      </View>

      <Consequence icon="TrashCan" title="Deletion is permanent">
        All of your personal data will be deleted in accordance with our{' '}
        <InlineLink preset="caption" onPress={openPrivacyPolicy} style={styles.link}>
          Privacy Policy.
        </InlineLink>{' '}
        You will not be able to recover your account.
      </Consequence>
      <Consequence icon="CalendarX" title="You are liable for any cancellations">
        If you are a Guest with confirmed reservations, they will be cancelled and you will not be refunded.
        If you are eligible to receive a refund, you must cancel your reservation before deleting your
        account.
        {' \n\n'}
        If you are a Host with confirmed reservations, deleting your account will cancel all existing
        reservations and may restrict your ability to host on Lagunex in the future.
      </Consequence>

      <View style={styles.choices}>
        {/* It comes to lie where "Delete account" has just been pressed. */}
        <DoubleTapGuard>
          <Button
            testID="confirmDeletion"
            preset="fullWidthSummerSun"
            text="Confirm deletion"
            onPress={deleteAccount}
          />
        </DoubleTapGuard>
        <Text preset="h5" color={colors['gray-dark']} style={styles.centred}>
          Get help, instead.{' '}
          <InlineLink preset="subheadline-small" onPress={openSupport} style={styles.link}>
            Contact Support.
          </InlineLink>
        </Text>
      </View>
      <Loader loading={isDeleting} transparent />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Within a line, padding moves nothing: in a browser it widens the target.
  link: { paddingTop: 14, paddingBottom: 14 },
  page: { flexGrow: 1, gap: presets[3] },
  opening: {
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[2],
    paddingBottom: presets[2],
  },
  centred: { textAlign: 'center' },
  choices: { marginTop: 'auto', paddingTop: presets[2], gap: presets[4] },
});
