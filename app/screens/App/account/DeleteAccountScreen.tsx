/*
 * Explains what deleting an account means and carries it out on confirmation. A press sends the
 * mutation, and the text of its answer decides whether it worked. If the answer is lost, a second
 * request finds out whether the server still accepts the account's token. A deletion that is
 * certain leads to the farewell screen, or straight to the sign-out if the signed-in user has
 * changed meanwhile. While the outcome is unknown, the handling of expired sessions stays paused
 * across further tries.
 */
import { colors, presets, radius } from 'korvane';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  DoubleTapGuard,
  Helpers,
  type IconName,
  InlineLink,
  LagunexSvg,
  Loader,
  Screen,
  Text,
  useAppNavigation,
  useSubmit,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { LAGUNEX_ZENDESK, PRIVACY_POLICY } from '@/core/constants';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { DeleteUserAccountMutation, DeleteUserAccountMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { getMe } from '@/core/session/getMe';
import { pauseSessionExpiry } from '@/core/session/handleInvalidAuth';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { leaveDeletedAccount } from './leaveDeletedAccount';

/**
 * Adds the route to the app's shared route map; `undefined` means that it takes no parameters.
 */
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
    // The analytics client may be absent, in which case the event is skipped and the page opens
    // all the same.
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
        Passes, memberships and credits are lost, too. If you are eligible to receive a refund, you must
        cancel your reservation or pass before deleting your account.
        {' \n\n'}
        If you are a Host with confirmed reservations, deleting your account will cancel all existing
        reservations and may restrict your ability to host on Lagunex in the future.
      </Consequence>

      <View style={styles.choices}>
        {/* This button appears right where "Delete account" has just been pressed. */}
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

const UNKNOWN =
  'We lost the connection and cannot tell yet whether your account is deleted. Please try again in a moment.';

/**
 * Reads the store at the moment of the call and does not subscribe, so calls before and after a
 * wait can give different users.
 */
const signedInId = () => userStore.getState().user?.id;

function useDeleteAccount() {
  const navigation = useAppNavigation();
  const client = useApolloClient();
  // The GraphQL client shows what the server refuses.
  const [send] = useMutation(deleteUserAccount, { onError() {} });
  /**
   * Set while an answer is lost and the account may be gone: whatever else the app asks for would end in "Session
   * expired, please login again.".
   */
  const resumeExpiry = useRef<() => void>(undefined);
  // Leaving the screen with the outcome still unknown ends the pause, which nothing else here
  // would do any more.
  useEffect(() => () => resumeExpiry.current?.(), []);

  /** Resolves to whether the account is gone, and says why where it is not. */
  async function deleteOnce() {
    // Because `onError` is given, a failure arrives as `error` and is not thrown.
    const { data, error } = await send();
    if (!error) {
      // "Account deleted successfully" counts, as a space precedes the word. "Unsuccessful" does
      // not, nor does "Success" with its capital. An answer without a message counts as a refusal
      // too.
      const message = data?.deleteUserAccount?.message ?? '';
      if (!saysDeleted(message)) showError(message);
      return saysDeleted(message);
    }
    // A refusal normally settles it: the account stands, and the client has already shown why.
    // After a lost answer it may instead mean that the earlier try did delete the account, so then
    // the account is looked up.
    if (isServerRefusal(error) && !resumeExpiry.current) return false;

    // A pause from an earlier try is kept and not doubled, so a single resume ends it.
    resumeExpiry.current ??= pauseSessionExpiry();
    const state = await findAccountState(client);
    // The account is known to exist, so sessions may expire as usual again. Clearing the reference
    // also makes the next refusal count as final. With "unknown" both stay as they are for the
    // next press.
    if (state === 'standing') {
      resumeExpiry.current();
      resumeExpiry.current = undefined;
    }
    // If the account stands, the original error is shown, for example "Network error"; if that
    // cannot be told, the text asks for another try. A deletion found out this way shows no error,
    // since the farewell follows.
    if (state !== 'deleted') showError(state === 'unknown' ? UNKNOWN : Helpers.getErrorMessage(error));
    return state === 'deleted';
  }

  return useSubmit(async () => {
    // Noted before the request goes out, because the user in the store can change while the answer
    // is awaited.
    const userId = signedInId();
    SegmentService.client?.accountDeletionUserPressedConfirmCancellation({});
    // The reason has been shown by now, so the screen simply stays and the button can be pressed
    // again.
    if (!(await deleteOnce())) return;
    // Even if a link has opened another screen meanwhile: nobody may stay in an account that is gone.
    if (signedInId() === userId) navigation.navigate('DeleteAccountConfirmationScreen');
    else await leaveDeletedAccount(userId);
  });
}

/**
 * The mutation takes no variables: the server deletes the account that the request's token belongs
 * to. A text is all that it returns.
 */
const deleteUserAccount: TypedDocumentNode<DeleteUserAccountMutation, DeleteUserAccountMutationVariables> =
  gql`
  mutation deleteUserAccount {
    deleteUserAccount {
      message
    }
  }
`;

/** Only the answer's text tells whether it worked: "successfully" counts, "unsuccessful" does not. */
const saysDeleted = (message: string) => /(^|[^A-Za-z])success/.test(message);

/**
 * What became of a deletion whose answer got lost: the server refuses a deleted account's token. Never
 * rejects.
 */
const findAccountState = (client: GraphQLClient): Promise<'deleted' | 'standing' | 'unknown'> =>
  client
    .query({
      query: getMe,
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true, skipSessionExpiry: true },
    })
    .then(
      () => 'standing',
      (error) => (getErrorMessage(error) === UNAUTHENTICATED ? 'deleted' : 'unknown'),
    );

type ConsequenceProps = { icon: IconName; title: string; children: ReactNode };

/**
 * The children are placed inside one `Text`, so an inline link flows with the sentence around it.
 */
function Consequence({ icon, title, children }: ConsequenceProps) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} />
        <Text role="heading" aria-level={2} preset="p" weight="bold" text={title} style={styles.title} />
      </View>
      <Text preset="h6" color={colors['text-secondary']} style={styles.paragraph}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The page grows to the height of the screen, and the automatic top margin of `choices` pushes the
 * buttons to its bottom. If the text is longer than the screen, they simply follow it and scroll
 * along.
 */
const styles = StyleSheet.create({
  // Padding within a line of text moves nothing, but makes the link easier to hit in a browser.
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
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flex: 1 },
  paragraph: { lineHeight: 18 },
});
