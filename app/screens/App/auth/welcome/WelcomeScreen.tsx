import { colors, presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loader, ScreenStatusBar, type SheetHandle, useSubmit } from '@/components';
import { UserAccountProfileDetailsFormViewedEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { ChoiceBox } from '@/screens/App/auth/completion/ChoiceBox';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { ANSWERS } from './answers';
import { Picker } from './Picker';
import { SpaceTypeTile } from './SpaceTypeTile';
import { POOLS, SPACE_TYPES, type SpaceType } from './spaceTypes';
import { storeCalibrationData } from './storeCalibrationData';
import { WelcomeHeader } from './WelcomeHeader';

const SPACES_QUESTION = 'What types of spaces are you interested in?';
const ORIGIN_QUESTION = 'How did you hear about us?';
const GUEST_SUBTITLE = 'Answer a few questions to help us improve your Lagunex experience.';
const HOST_SUBTITLE =
  'We’re excited to help you create your listing! Before we get started, let us know how you heard about us.';

export function WelcomeScreen({ navigation }: StepProps<'WelcomeScreen'>) {
  const isHostMode = useAuthStore(
    (state) => state.profileCompletionEnteredFrom === EnteredFrom.HostOnboarding,
  );
  const hasContinuation = useAuthStore((state) => !!state.afterInAppPrompt);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const isFocused = useIsScreenFocused();
  const { bottom } = useSafeAreaInsets();
  const [storeAnswers, { loading }] = useRepeatableMutation(storeCalibrationData);
  const picker = useRef<SheetHandle>(null);
  const [selected, setSelected] = useState([POOLS]);
  const [answerIndex, setAnswerIndex] = useState(-1);

  const answer = ANSWERS[answerIndex];
  const lacksAnswer = isHostMode && !answer;

  const toggle = (type: SpaceType) =>
    setSelected((types) => (types.includes(type) ? types.filter((each) => each !== type) : [...types, type]));

  async function handleNavigation() {
    if (useAuthStore.getState().needsPermissions()) navigation.navigate('Permissions');
    else await endFlow();
  }

  const [onSubmit] = useSubmit(async (isInFront) => {
    if (lacksAnswer) return showError('Please select an answer');

    const hostInterests = userStore.getState().user?.interested_in_space_types;
    const { error } = await storeAnswers({
      variables: {
        interested_in: isHostMode ? hostInterests : selected.map(({ value }) => value),
        heard_about_us: answer?.channel,
      },
    });
    if (error) {
      useAuthStore.getState().setHandlingUser(false);
      return showError('Error saving data');
    }

    SegmentService.client?.userAccountProfileContextAdded({
      userOrigin: answer?.origin,
      userSpaceInterests: isHostMode ? hostInterests : selected.map(({ label }) => label.toUpperCase()),
    });
    if (isInFront()) await handleNavigation();
  });

  const [onClose] = useSubmit(() => {
    SegmentService.client?.userAccountProfileContextSkipped({});
    return handleNavigation();
  });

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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  form: { flexGrow: 1, gap: presets[4], padding: presets[4] },
  question: { gap: presets[2] + presets[1] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: presets[2] },
  foot: { marginTop: 'auto' },
  faint: { opacity: 0.2 },
});
