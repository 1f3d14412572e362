/*
 * Asks a newly signed-in person which spaces interest them and how they heard of the service, then
 * moves the sign-in flow on. The auth store decides between guest and host wording, and whether
 * the first question shows. Submitting saves the answers on the server, reports them to analytics
 * and then navigates; closing skips the saving but navigates the same way. The picker hands back
 * an index into the shuffled answers, from which text, server value and analytics value are all
 * read.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loader, ScreenStatusBar, type SheetHandle, useSubmit } from '@/components';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom as EnteredFrom,
  UserOrigin,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  HeardAboutUsChannel,
  StoreCalibrationDataMutation,
  StoreCalibrationDataMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { ChoiceBox } from '@/screens/App/auth/completion/ChoiceBox';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Picker } from './Picker';
import Poolside from './poolside.svg';
import { SpaceTypeTile } from './SpaceTypeTile';
import { POOLS, SPACE_TYPES, type SpaceType } from './spaceTypes';

/**
 * Serves as the heading and as the group's accessibility label, so both stay alike.
 */
const SPACES_QUESTION = 'What types of spaces are you interested in?';
const ORIGIN_QUESTION = 'How did you hear about us?';
const GUEST_SUBTITLE = 'Answer a few questions to help us improve your Lagunex experience.';
const HOST_SUBTITLE =
  'We’re excited to help you create your listing! Before we get started, let us know how you heard about us.';

export function WelcomeScreen({ navigation }: StepProps<'WelcomeScreen'>) {
  // Host mode depends on where the profile step was entered from, not on anything stored with the
  // user.
  const isHostMode = useAuthStore(
    (state) => state.profileCompletionEnteredFrom === EnteredFrom.HostOnboarding,
  );
  // The selector returns a boolean rather than the continuation itself, so the screen renders
  // again only when one appears or goes.
  const hasContinuation = useAuthStore((state) => !!state.afterInAppPrompt);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  // Keeps the loader off this screen while another one is in front, though the shared
  // `handlingUser` may still be true.
  const isFocused = useIsScreenFocused();
  const { bottom } = useSafeAreaInsets();
  const [storeAnswers, { loading }] = useRepeatableMutation(storeCalibrationData);
  const picker = useRef<SheetHandle>(null);
  // Starts with pools chosen, so a guest can submit at once. It must be the same object as in
  // `SPACE_TYPES`, since selection is compared by identity.
  const [selected, setSelected] = useState([POOLS]);
  // -1 stands for no answer yet, and makes the picker highlight nothing.
  const [answerIndex, setAnswerIndex] = useState(-1);

  // An index of -1 gives undefined, which the code below reads as "not answered". The order of
  // `ANSWERS` is fixed once per run, so an index keeps its meaning from one render to the next.
  const answer = ANSWERS[answerIndex];
  // Only hosts must say how they heard of the service; guests may leave it open.
  const lacksAnswer = isHostMode && !answer;

  // Builds a new array each time, as React needs to see a change. A type added again goes to the
  // end, and taking off the last one disables the submit button.
  const toggle = (type: SpaceType) =>
    setSelected((types) => (types.includes(type) ? types.filter((each) => each !== type) : [...types, type]));

  async function handleNavigation() {
    // Asks the store at this moment, because the value seen at render may be out of date once the
    // answers are saved.
    if (useAuthStore.getState().needsPermissions()) navigation.navigate('Permissions');
    else await endFlow();
  }

  const [onSubmit] = useSubmit(async (isInFront) => {
    // The button only looks faint in this case and still takes the press, so that the reason can
    // be shown.
    if (lacksAnswer) return showError('Please select an answer');

    const hostInterests = userStore.getState().user?.interested_in_space_types;
    // A guest's chosen types are sent by their server value, such as POOL. Without an answer,
    // `heard_about_us` is undefined, which the mutation allows.
    const { error } = await storeAnswers({
      variables: {
        interested_in: isHostMode ? hostInterests : selected.map(({ value }) => value),
        heard_about_us: answer?.channel,
      },
    });
    // Stops before analytics and navigation, so the person stays here with the choices kept and
    // can submit again.
    if (error) {
      // The loader also follows `handlingUser`, and would go on showing if that stayed true.
      useAuthStore.getState().setHandlingUser(false);
      return showError('Error saving data');
    }

    // Sent only after the server has the answers, and even if the person has left the screen
    // meanwhile. A guest's interests go out as labels in capitals, so pools are POOLS here but
    // POOL on the server.
    SegmentService.client?.userAccountProfileContextAdded({
      userOrigin: answer?.origin,
      userSpaceInterests: isHostMode ? hostInterests : selected.map(({ label }) => label.toUpperCase()),
    });
    // Saving takes time. If another screen has come to the front, navigating now would pull the
    // person away from it.
    if (isInFront()) await handleNavigation();
  });

  // Stores nothing and reports a skip. The header gets this handler for guests only, so a host has
  // no close button.
  const [onClose] = useSubmit(() => {
    SegmentService.client?.userAccountProfileContextSkipped({});
    return handleNavigation();
  });

  // Picker and loader stand outside the scroll view, so they don't move with its content.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="dark-content" />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <WelcomeHeader
          subtitle={isHostMode ? HOST_SUBTITLE : GUEST_SUBTITLE}
          onClose={isHostMode ? undefined : onClose}
        />
        <View style={styles.form}>
          {!(isHostMode && hasContinuation) && (
            <View role="group" aria-label={SPACES_QUESTION} style={styles.question}>
              <Text role="heading" weight="bold">
                {SPACES_QUESTION}
              </Text>
              <View style={styles.grid}>
                {SPACE_TYPES.map((type) => (
                  <SpaceTypeTile
                    key={type.label}
                    spaceType={type}
                    isSelected={selected.includes(type)}
                    onPress={() => toggle(type)}
                  />
                ))}
              </View>
            </View>
          )}
          <View style={styles.question}>
            <Text role="heading" weight="bold">
              {ORIGIN_QUESTION}
            </Text>
            <ChoiceBox
              label={ORIGIN_QUESTION}
              placeholder="Select an answer"
              value={answer?.text}
              onPress={() => picker.current?.present()}
            />
          </View>
          <View style={[styles.foot, lacksAnswer && styles.faint]}>
            <ContinueButton text="Submit" disabled={selected.length === 0} onPress={onSubmit} />
          </View>
        </View>
      </ScrollView>
      <Picker
        forwardRef={picker}
        title={ORIGIN_QUESTION}
        data={ANSWERS.map(({ text }) => text)}
        selectedIndex={answerIndex}
        selectedCallback={(_, index) => setAnswerIndex(index)}
      />
      <Loader loading={isFocused && (handlingUser || loading)} />
    </View>
  );
}

/**
 * Both variables may be null, so either question can go unanswered. The result is a plain value
 * without fields to select.
 */
const storeCalibrationData: TypedDocumentNode<
  StoreCalibrationDataMutation,
  StoreCalibrationDataMutationVariables
> = gql`
  mutation storeCalibrationData($interested_in: [InterestedInSpaceType!], $heard_about_us: HeardAboutUsChannel) {
    storeCalibrationData(interested_in: $interested_in, heard_about_us: $heard_about_us)
  }
`;

/**
 * One answer in three forms: what the person reads, what the server stores and what analytics
 * receives.
 */
type Answer = { text: string; channel: HeardAboutUsChannel; origin: UserOrigin };

/**
 * "Other" is left out because it is added after the shuffle and must stay last. Each answer draws
 * one random number and is sorted by it: draws of 0.7, 0.2 and 0.5 for the first three would give
 * Facebook, Instagram, Google search.
 */
const NAMED_ANSWERS: Answer[] = [
  { text: 'Google search', channel: 'GOOGLE_SEARCH', origin: UserOrigin.GoogleSearch },
  { text: 'Facebook', channel: 'FACEBOOK', origin: UserOrigin.Facebook },
  { text: 'Instagram', channel: 'INSTAGRAM', origin: UserOrigin.Instagram },
  { text: 'Tiktok', channel: 'TIKTOK', origin: UserOrigin.Tiktok },
  { text: 'Mailed Flyer', channel: 'MAILED_FLYER', origin: UserOrigin.MailedFlyer },
  { text: 'Youtube', channel: 'YOUTUBE', origin: UserOrigin.Youtube },
  { text: 'Billboard', channel: 'BILLBOARD', origin: UserOrigin.Billboard },
  { text: 'From a friend', channel: 'FROM_A_FRIEND', origin: UserOrigin.FromFriend },
  { text: 'News Article', channel: 'NEWS_ARTICLE', origin: UserOrigin.NewsArticle },
  {
    text: 'Attended Lagunex booking',
    channel: 'ATTENDED_BOOKING',
    origin: UserOrigin.AttendedLagunexBooking,
  },
];

/** Shuffled once a run, so that no answer wins by standing first. */
const ANSWERS: Answer[] = [
  ...NAMED_ANSWERS.map((answer) => ({ answer, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ answer }) => answer),
  { text: 'Other', channel: 'OTHER', origin: UserOrigin.Other },
];

/**
 * Whether `onClose` is given decides whether there is a close button at all.
 */
type WelcomeHeaderProps = { subtitle: string; onClose?(): void };

function WelcomeHeader({ subtitle, onClose }: WelcomeHeaderProps) {
  // Only the close button needs the inset. The picture runs up to the top edge of the content.
  const { top } = useSafeAreaInsets();

  return (
    <View>
      <View style={styles.picture}>
        <Poolside aria-hidden width="100%" height="100%" style={StyleSheet.absoluteFill} />
      </View>
      {onClose && (
        <Touchable aria-label="Close" onPress={onClose} style={[styles.close, { top: top + presets[2] }]}>
          <NavGlyph name="close" />
        </Touchable>
      )}
      <View style={styles.words}>
        <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
          Welcome to Lagunex!
        </Text>
        <Text color="secondary" style={styles.centred}>
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

/**
 * `content` and `form` grow to fill the screen, and the automatic margin of `foot` then pushes the
 * button to the bottom when the questions are short. On longer content the margin shrinks to
 * nothing and the button follows the questions.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  form: { flexGrow: 1, gap: presets[4], padding: presets[4] },
  question: { gap: presets[2] + presets[1] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: presets[2] },
  foot: { marginTop: 'auto' },
  faint: { opacity: 0.2 },
  picture: { width: '100%', aspectRatio: 1.6 },
  close: { position: 'absolute', left: presets[3], padding: 5, borderRadius: radius.full },
  words: { gap: presets[1], marginTop: presets[2], paddingHorizontal: presets[4] },
  centred: { textAlign: 'center' },
});
