/*
 * Lists a partner's questions with the guest's answers on a booking card. Both inputs come in as
 * unknown and are checked while reading, so a malformed survey draws nothing instead of throwing.
 */
import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** Draws nothing without answers. */
export function SurveyAnswers({ survey, response }: { survey: unknown; response: unknown }) {
  const answers = readSurveyAnswers(survey, response);
  // Returns null rather than an empty View, which would still take up a gap in the card's body.
  if (answers.length === 0) return null;
  return (
    <View>
      {answers.map(({ key, question, answer }) => (
        <Text key={key} preset="subheadline-small" weight="bold">
          {question}:{' '}
          <Text preset="subheadline-small" style={styles.answer}>
            {answer}
          </Text>
        </Text>
      ))}
    </View>
  );
}

/**
 * typeof also gives "object" for null and arrays, so both are ruled out by hand.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** What the guest told a partner, in the order of its questions. */
function readSurveyAnswers(survey: unknown, response: unknown) {
  if (!Array.isArray(survey) || !isRecord(response)) return [];
  return survey.filter(isRecord).flatMap((questions) =>
    Object.entries(questions).map(([key, question]) => {
      // A missing or nested answer becomes empty text; its question stays.
      const answer = response[key];
      return { key, question: String(question), answer: isPlain(answer) ? String(answer) : '' };
    }),
  );
}

const styles = StyleSheet.create({ answer: { fontStyle: 'italic' } });
