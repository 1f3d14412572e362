import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { readSurveyAnswers } from './readSurveyAnswers';

export const SurveyAnswers = (props: { survey: unknown; response: unknown }) => (
  <View>
    {readSurveyAnswers(props.survey, props.response).map(({ key, question, answer }) => (
      <Text key={key} preset="subheadline" weight="bold">
        {question}:{' '}
        <Text preset="subheadline" style={styles.answer}>
          {answer}
        </Text>
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ answer: { fontStyle: 'italic' } });
