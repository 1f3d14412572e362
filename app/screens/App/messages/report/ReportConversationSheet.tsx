/*
 * Shows the sheet in which a reader of a conversation can turn to support, read the terms or block
 * the other person. A small stack navigator holds its three steps: the opening step leads to the
 * question, and a successful block leads on to the confirmation. The steps get callbacks instead
 * of navigating by themselves, and share the participant and one `dismissSheet`. The participant
 * may still be unknown when the sheet opens, in which case blocking is disabled while support and
 * the terms stay available.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { colors, presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Duck from '@/assets/duck.svg';
import {
  Button,
  InlineLink,
  Loader,
  moderateScale,
  type SheetHandle,
  UserAvatar,
  useAppNavigation,
  useSubmit,
} from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { CentredText } from '@/components/text/CentredText';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getTermsUrl } from '@/core/localization/getTermsUrl';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { showError } from '@/core/toast/showError';
import { BLOCKING_AS_HOST } from '@/domain/account/blockingAsHost';
import { useBlockUser } from '@/domain/account/useBlockUser';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { nameOf, type OtherParticipant, type ReportRoutes } from './ReportRoutes';
import { QuietButton, RedButton, ReportStep } from './ReportStep';

const Stack = createStackNavigator<ReportRoutes>();

/** Below this height, at the normal type size, the usual share of the screen would cut the steps' texts. */
const SHORT_WINDOW = 700;

/**
 * The parent presents the sheet through `forwardRef`; the participant may arrive later or only in
 * part, as the fields of `OtherParticipant` are all optional.
 */
type Props = {
  forwardRef: Ref<SheetHandle>;
  otherParticipant?: OtherParticipant;
  /** Whether the other person may hold a pass of the reader's. */
  isHost?: boolean;
};

/** Leads to support, or to blocking the other person of a conversation for good. */
export function ReportConversationSheet({ forwardRef, otherParticipant = {}, isHost = false }: Props) {
  const sheet = useSheetHandle(forwardRef);
  // Larger type needs more room, so the height is divided by the type scale. A window 800 high
  // gives 800 at scale 1 and a sheet of 70%, but 640 at scale 1.25, which is below 700 and gives
  // 92%.
  const { height, fontScale } = useWindowDimensions();
  const dismissSheet = () => sheet.current?.dismiss();

  // The question is pushed, so its arrow can go back to the opening step. The confirmation
  // replaces the question, so going back cannot ask again about somebody already blocked. Without
  // an id `onBlock` stays undefined, which keeps the question out of reach.
  return (
    <StepSheet<ReportRoutes>
      sheetRef={sheet}
      snapPoints={[height / fontScale < SHORT_WINDOW ? '92%' : '70%']}
      lastStep="BlockedUser"
      accessibilityLabel="Report or block"
    >
      <Stack.Navigator {...sheetStackDefaults} initialRouteName="ReportThisConversation">
        <Stack.Screen name="ReportThisConversation">
          {({ navigation }) => (
            <ReportThisConversation
              dismissSheet={dismissSheet}
              onBlock={otherParticipant.id ? () => navigation.navigate('BlockUser') : undefined}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="BlockUser">
          {({ navigation }) => (
            <BlockUser
              userToBeBlocked={otherParticipant}
              isHost={isHost}
              dismissSheet={dismissSheet}
              onBack={() => navigation.goBack()}
              onBlocked={() => navigation.replace('BlockedUser')}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="BlockedUser">
          {() => <BlockedUser userToBeBlocked={otherParticipant} dismissSheet={dismissSheet} />}
        </Stack.Screen>
      </Stack.Navigator>
    </StepSheet>
  );
}

/**
 * Scaled once, when the module loads, and used for both sides of the picture.
 */
const DUCK = moderateScale(110);

type ReportThisConversationProps = {
  dismissSheet(): void;
  /** Absent while nobody is known who could be blocked. */
  onBlock?(): void;
};

/**
 * The opening step. Without `onBlock` the red button stays in its place but is disabled, so the
 * layout does not shift once the person becomes known.
 */
function ReportThisConversation({ dismissSheet, onBlock }: ReportThisConversationProps) {
  // The app's navigation is needed for the terms, because the web view is not among the routes of
  // the sheet's own stack.
  const navigation = useAppNavigation();

  const openTerms = () => {
    // The sheet is told to close as the app leaves for the web page.
    dismissSheet();
    navigation.navigate('WebViewComponent', { url: getTermsUrl() });
  };

  return (
    <ReportStep
      backLabel="Close"
      onBack={dismissSheet}
      picture={<Duck aria-hidden width={DUCK} height={DUCK} />}
      title="We're here to help"
      actions={
        <>
          <ContactSupportButton dismissSheet={dismissSheet} />
          <RedButton text="Block user" disabled={!onBlock} onPress={onBlock} />
        </>
      }
    >
      <CentredText color="secondary">
        Let us know if you'd like to report any violations of{' '}
        <InlineLink preset="body" weight="regular" onPress={openTerms}>
          Lagunex's Terms of Service
        </InlineLink>
        .
      </CentredText>
      <CentredText preset="subheadline" color="tertiary" style={styles.examples}>
        Examples of violations include scams, spam, and offensive content.
      </CentredText>
    </ReportStep>
  );
}

type BlockUserProps = {
  userToBeBlocked: OtherParticipant;
  /**
   * Adds the paragraph that only hosts get to read before they block.
   */
  isHost: boolean;
  dismissSheet(): void;
  onBack(): void;
  /**
   * Called only after a successful block; the sheet then swaps this step for the confirmation.
   */
  onBlocked(): void;
};

/**
 * The question. It stays in place after a failure, so the same button serves for another try, and
 * "Nevermind" closes the whole sheet where the arrow goes back one step.
 */
function BlockUser({ userToBeBlocked, isHost, dismissSheet, onBack, onBlocked }: BlockUserProps) {
  const block = useBlockUser();

  const [submit, isSending] = useSubmit(async (isInFront) => {
    // Has to start before the request: a sign-out in the meantime makes the answer stale, and
    // neither an error nor the confirmation is then shown.
    const hasSignedOut = watchSession();
    // The text id is turned into a number for the call. A failed answer without a message of its
    // own falls back to the general one.
    const { done, message = 'Something went wrong' } = await block(Number(userToBeBlocked.id));
    if (hasSignedOut()) return;
    // The error does not depend on whether the step is in front, but moving on does: `onBlocked`
    // replaces a route, which must not happen once the reader has left the step.
    if (!done) showError(message);
    else if (isInFront()) onBlocked();
  });

  return (
    <ReportStep
      backLabel="Back"
      onBack={onBack}
      picture={<PersonPicture person={userToBeBlocked} />}
      title={`Block ${nameOf(userToBeBlocked)}?`}
      note="Blocking is a permanent action and cannot be undone."
      actions={
        <>
          <RedButton text="Block user" onPress={submit} />
          <QuietButton text="Nevermind" onPress={dismissSheet} />
        </>
      }
    >
      <CentredText color="secondary">
        If you block them, they will no longer be able to contact you.
      </CentredText>
      {isHost && <CentredText color="secondary">{BLOCKING_AS_HOST}</CentredText>}
      <Loader loading={isSending} transparent />
    </ReportStep>
  );
}

type BlockedUserProps = { userToBeBlocked: OtherParticipant; dismissSheet(): void };

/**
 * The closing step, reached by replacement, so its arrow is labelled "Close" and dismisses the
 * sheet as the quiet button does.
 */
function BlockedUser({ userToBeBlocked, dismissSheet }: BlockedUserProps) {
  return (
    <ReportStep
      backLabel="Close"
      onBack={dismissSheet}
      picture={<PersonPicture person={userToBeBlocked} />}
      title={`You've blocked ${nameOf(userToBeBlocked)}`}
      actions={
        <>
          <ContactSupportButton dismissSheet={dismissSheet} />
          <QuietButton text="I'm okay" onPress={dismissSheet} />
        </>
      }
    >
      <CentredText color="secondary">They will no longer be able to contact you.</CentredText>
      <CentredText color="secondary">
        If you still need help, feel free to contact our custommer support.
      </CentredText>
    </ReportStep>
  );
}

const SIZE = 90;

const PersonPicture = ({ person }: { person?: OtherParticipant }) => (
  <UserAvatar user={{ id: person?.id, img_url: person?.imageUrl }} style={{ width: SIZE, height: SIZE }} />
);

/** The chat with support opens in place of the sheet. */
function ContactSupportButton({ dismissSheet }: { dismissSheet(): void }) {
  const { openZendesk } = useZendesk();

  return (
    <Button
      preset="fullWidthPrimary"
      text="Contact support"
      onPress={() => {
        // Dismissal comes before the chat is asked for, and `void` marks that its promise is
        // deliberately not awaited.
        dismissSheet();
        void openZendesk();
      }}
      style={{ backgroundColor: colors['blackAlpha-full'] }}
    />
  );
}

const styles = StyleSheet.create({
  examples: { marginTop: presets[1] },
});
