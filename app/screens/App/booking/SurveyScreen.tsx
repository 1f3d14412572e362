import { presets, Text } from 'korvane';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { ScreenLayout, TextField } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { showError } from '@/core/toast/showError';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { MissingListing } from './MissingListing';
import { StepButton } from './StepButton';
import { useJoinProgramme } from './useJoinProgramme';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SurveyScreen: BookingFlowParams;
  }
}

const TITLE = 'A few questions';

/** What a partner wants to know of its guests before they book. */
export function SurveyScreen({ route: { params } }: ScreenProps<'SurveyScreen'>) {
  const { pool: listing, lfl } = params;
  const { partnershipForListingTypeId: partnership, loading } = useActivePartnerships(
    !listing,
    Number(listing?.listingType.id),
  );
  const { join, isJoining } = useJoinProgramme(listing, lfl);
  // Kept in a ref, so that typing draws nothing anew.
  const answers = useRef<SurveyAnswers>({});
  const fields = useRef<(TextInput | null)[]>([]);

  if (!listing) return <MissingListing title={TITLE} />;
  const questions = listSurveyQuestions(partnership?.survey);

  function submit() {
    const surveyResponse = { ...answers.current };
    if (!partnership || !isSurveyComplete(questions, surveyResponse)) {
      return showError('All fields are required, please submit missing answers.');
    }
    join(partnership, params, surveyResponse);
  }

  return (
    <ScreenLayout
      title={TITLE}
      headerPreset="largeBold"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: { gap: presets[4] } }}
      loading={isJoining || (loading && !partnership)}
      footer={<StepButton text={partnership?.submitCaption || 'Join waitlist'} onPress={submit} />}
      testID="SurveyScreen"
    >
      {questions.length === 0 && (
        <Text color="secondary">
          We couldn’t load the questions. Please go back and choose your time again.
        </Text>
      )}
      {questions.map(({ key, text }, index) => {
        const isLast = index === questions.length - 1;
        return (
          <TextField
            key={key}
            preset="outlined"
            label={text}
            placeholder="Please submit your answer"
            forwardedRef={(field) => {
              fields.current[index] = field;
            }}
            returnKeyType={isLast ? 'done' : 'next'}
            submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
            onSubmitEditing={isLast ? submit : () => fields.current[index + 1]?.focus()}
            onChangeText={(answer) => {
              answers.current[key] = answer;
            }}
          />
        );
      })}
    </ScreenLayout>
  );
}

type SurveyQuestion = { key: string; text: string };
type SurveyAnswers = Record<string, string>;

/** An entry of the survey may hold several questions. */
const listSurveyQuestions = (survey: Partnership['survey']): SurveyQuestion[] =>
  (survey ?? []).flatMap((entry) => Object.entries(entry).map(([key, text]) => ({ key, text })));

const isSurveyComplete = (questions: readonly SurveyQuestion[], answers: SurveyAnswers) =>
  questions.length > 0 && questions.every(({ key }) => !!answers[key]?.trim());
