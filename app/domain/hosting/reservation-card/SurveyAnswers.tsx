import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { readSurveyAnswers } from './readSurveyAnswers';

/** Draws nothing without answers. */
export function SurveyAnswers({ survey, response }: { survey: unknown; response: unknown }) {
  const answers = readSurveyAnswers(survey, response);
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

const styles = StyleSheet.create({ answer: { fontStyle: 'italic' } });
