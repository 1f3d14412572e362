import { presets, Text } from 'korvane';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { ScreenLayout, TextField, useAppNavigation } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { showError } from '@/core/toast/showError';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { useBookListing } from '@/domain/booking-submission/useBookListing';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { MissingListing } from './MissingListing';
import { StepButton } from './StepButton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SurveyScreen: BookingFlowParams;
  }
}

const TITLE = 'A few questions';

/** What a partner wants to know of its guests before they book. */
export function SurveyScreen({ route: { params } }: ScreenProps<'SurveyScreen'>) {
  const navigation = useAppNavigation();
  const { pool: listing, lfl, selectedDate, startTime, endTime } = params;
  const { partnershipForListingTypeId: partnership, loading } = useActivePartnerships(
    !listing,
    Number(listing?.listingType.id),
  );
  const booking = useBookListing({ listing, isPartnershipListing: true, lfl });
  // Kept in a ref, so that typing draws nothing anew.
  const answers = useRef<SurveyAnswers>({});
  const fields = useRef<(TextInput | null)[]>([]);

  if (!listing) return <MissingListing title={TITLE} />;
  const questions = listSurveyQuestions(partnership?.survey);
  const submitCaption = partnership?.submitCaption ?? undefined;

  function submit() {
    const surveyResponse = { ...answers.current };
    if (!isSurveyComplete(questions, surveyResponse)) {
      return showError('All fields are required, please submit missing answers.');
    }
    if (partnership?.isPriced) {
      const paid = { ...params, isPaidPartnership: true, surveyResponse, submitCaption };
      return navigation.navigate('BookingDetailsScreen', paid, { pop: false });
    }
    void booking.bookPartnershipCallback({ selectedDate, startTime, endTime, surveyResponse });
  }

  return (
    <ScreenLayout
      title={TITLE}
      headerPreset="largeBold"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: { gap: presets[4] } }}
      loading={booking.loading || (loading && !partnership)}
      footer={<StepButton text={submitCaption || 'Join waitlist'} onPress={submit} />}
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
