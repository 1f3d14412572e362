/*
 * Asks a host in a full window whether a listing can join a seasonal collection, and saves the yes
 * or no. The window holds the ticks, which only unlock the confirm button, while useWorldCupAnswer
 * sends the answer and keeps the failure. On success the open listing queries are fetched again
 * and onSaved is told; on failure the window stays and shows the message both above the buttons
 * and as a toast. Visibility rests with the owner through isOpen, as nothing here closes the
 * window by itself.
 */
import {
  Button,
  colors,
  Icon,
  IconButton,
  type IconName,
  presets,
  radius,
  Touchable,
  Typography,
} from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import SoccerBall from '@/assets/soccer-ball.svg';
import { Checkbox, CustomToast, ModalView, moderateScale, useSubmit } from '@/components';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { getManageListing, setIdempotencyKeyMutation } from '@/domain/hosting/manage/manageListingDocuments';

/**
 * The confirm button waits for as many ticks as there are entries here. The ids serve as keys and
 * as marks of what is ticked, and are not sent to the server.
 */
const CHECKLIST: readonly { id: string; icon: IconName; label: string }[] = [
  { id: 'outdoor-tv', icon: 'television-antenna', label: 'I have an outdoor TV or Projector' },
  { id: 'world-cup-games', icon: 'soccer-ball', label: 'I have access to World Cup games' },
  { id: 'watch-parties', icon: 'blue-tone/confetti', label: 'I can host watch parties in my backyard' },
];

const FAILURE = "We couldn't save your World Cup preference. Please try again.";

/**
 * The component is meant to stay mounted while isOpen changes, since its state would be lost with
 * it.
 */
type Props = {
  title: string;
  listingId?: number;
  isOpen: boolean;
  onSaved(optIn: boolean): void;
  /**
   * Called by the close button and by the system's request to close, not after a save.
   */
  onClose(): void;
};

/** Its ticks and its answer outlast the window, which goes while another screen lies over its own. */
export function WorldCupChecklist({ title, listingId, isOpen, onSaved, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isLow = useIsLowWindow();
  const ball = moderateScale(isLow ? 40 : 88);
  // Holds an id at most once, because flip removes one that is there. The button can therefore
  // compare lengths alone.
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const { answer, isSaving, failure, forgetFailure } = useWorldCupAnswer({ listingId, isOpen, onSaved });

  function flip(id: string) {
    // Builds a new array, as React would not render again for the same one changed in place.
    setTicked(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id]);
    // The message belongs to the last attempt, so a new tick takes it away along with its toast.
    forgetFailure();
  }

  // Declining needs no ticks, and both buttons are disabled while an answer is being saved.
  return (
    <ModalView isVisible={isOpen} animation="slideUp" accessibilityLabel={title} onRequestClose={onClose}>
      <View
        style={[
          styles.screen,
          { paddingTop: top + moderateScale(12), paddingBottom: bottom + moderateScale(16) },
        ]}
      >
        <IconButton
          icon="x"
          variant="tertiary"
          size="xs"
          accessibilityLabel="Close"
          shadow
          onPress={() => onClose()}
          style={styles.close}
        />
        <ScrollView
          bounces={false}
          style={styles.fill}
          contentContainerStyle={[styles.content, isLow && styles.low]}
        >
          <SoccerBall aria-hidden width={ball} height={ball} style={styles.centred} />
          <Typography
            role="heading"
            variant="title"
            size={isLow ? 'sm' : 'lg'}
            emphasized
            style={styles.words}
          >
            {title}
          </Typography>
          <View style={styles.list}>
            {CHECKLIST.map(({ id, icon, label }) => (
              <Touchable
                key={id}
                role="checkbox"
                aria-label={label}
                aria-checked={ticked.includes(id)}
                onPress={() => flip(id)}
                style={styles.row}
              >
                <View style={styles.tile}>
                  <Icon name={icon} width={moderateScale(36)} color="blue" />
                </View>
                <Typography emphasized style={styles.fill}>
                  {label}
                </Typography>
                <Checkbox isSquare selected={ticked.includes(id)} selectedColor={colors['accent-500']} />
              </Touchable>
            ))}
          </View>
        </ScrollView>
        <View style={styles.footer}>
          {failure && (
            <Typography role="alert" size="sm" color="text-danger" style={styles.words}>
              {FAILURE}
            </Typography>
          )}
          <Button
            variant="primary"
            buttonStyle="capsule"
            size="lg"
            fullWidth
            backgroundColor={colors['accent-500']}
            labelColor="white"
            disabled={isSaving || ticked.length < CHECKLIST.length}
            onPress={() => answer(true)}
          >
            Confirm and add to category
          </Button>
          <Button variant="ghost" size="md" disabled={isSaving} onPress={() => answer(false)}>
            I can't accommodate
          </Button>
        </View>
        {failure && <FailureToast reason={failure.reason} />}
      </View>
    </ModalView>
  );
}

/** The app's own toasts lie below this window. */
function FailureToast({ reason }: { reason?: string }) {
  // Runs when this component mounts or the reason changes. A second failure with the same reason
  // still shows, because the submit clears the failure first and so unmounts this.
  useEffect(() => showToast({ type: ToastTypes.API_ERROR, text1: FAILURE, text2: reason }), [reason]);
  return <CustomToast />;
}

/**
 * The name under which the answer is stored for the listing, also put into the failure report.
 */
const KEY = 'world_cup.opt_in';

type Options = {
  listingId?: number;
  /** An answer that comes after the question was closed is not reported. */
  isOpen: boolean;
  /**
   * Gets the answer that was sent, once the server has confirmed it.
   */
  onSaved(optIn: boolean): void;
};

/** Saves whether a listing joins the collection. */
function useWorldCupAnswer({ listingId, isOpen, onSaved }: Options) {
  const client = useApolloClient();
  const [setIdempotencyKey] = useMutation(setIdempotencyKeyMutation, ownErrors);
  // Closing the window changes this key, which makes a request begun before it late.
  const request = useLatestRequest(isOpen ? 'open' : 'closed');
  const [failure, setFailure] = useState<{ reason?: string }>();
  // Carries the answer from the pressed button into the submit callback, which takes no argument.
  // State would not do, since the callback could still see the value of the last render.
  const optIn = useRef(false);

  const [submit, isSaving] = useSubmit(async () => {
    const isLate = request.begin();
    // Has to start before the request, or a sign-out during it would go unnoticed.
    const hasSignedOut = watchSession();
    // Copied before the wait, so that saving, reporting and onSaved all speak of the same answer.
    const wanted = optIn.current;
    setFailure(undefined);
    // The value travels as text, "true" or "false".
    const answer = await setIdempotencyKey({ variables: { key: KEY, listingId, value: `${wanted}` } });
    // Signing out cancels the request, which is no failure.
    if (hasSignedOut()) return;

    // The refetch comes before the check for lateness, because the saved answer changes the
    // listing even if the window has closed meanwhile. It is not awaited, so onSaved doesn't wait
    // for it.
    if (readMutationAnswer(answer).done) {
      // The card that has led here may have gone.
      void refetchOpenQueries(client, [getManageListing]);
      if (!isLate()) onSaved(wanted);
      return;
    }

    // An answer can be unsuccessful without carrying an error. One is made then, so that the
    // report has a message and a stack.
    const error = answer.error ?? new Error('Mutation returned unsuccessful result');
    // Reported even when the window has closed; only the message to the host is held back in that
    // case.
    Logger.ddReport({
      name: 'World Cup opt-in save failed',
      message: error.message,
      stacktrace: error.stack,
      listingId,
      optIn: wanted,
      key: KEY,
    });
    // A reason is passed on only when the server itself refused. For other errors, such as a lost
    // connection, the host sees the general sentence alone.
    if (!isLate()) setFailure({ reason: isServerRefusal(error) ? getErrorMessage(error) : undefined });
  });

  return {
    isSaving,
    /** With the server's reason, if it gave one. */
    failure,
    forgetFailure: () => setFailure(undefined),
    // The ref must be set before submit, which reads it as it begins.
    answer(joins: boolean) {
      optIn.current = joins;
      submit();
    },
  };
}

/**
 * With fill, the scrolling part takes the height that is left, so the footer and its buttons stay
 * in view below it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: colors['background-primary'] },
  fill: { flex: 1 },
  close: { marginLeft: presets[3] },
  content: { gap: presets[4], paddingHorizontal: presets[4], paddingVertical: presets[3] },
  // All three are then in sight, above the button that waits for them.
  low: { gap: presets[3], paddingVertical: 0 },
  centred: { alignSelf: 'center' },
  words: { textAlign: 'center' },
  list: { gap: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  tile: {
    width: moderateScale(60),
    height: moderateScale(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  footer: { gap: presets[2], paddingTop: presets[2], paddingHorizontal: presets[4] },
});
