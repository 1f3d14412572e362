/*
 * Renders a question that unfolds its answer. It keeps no state: the parent passes `isOpen` and
 * changes it in `onPress`. Screen readers skip the sign on the badge and learn the state from
 * `aria-expanded` instead.
 */
import { colors, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Collapse } from '@/components';
import { CircleBadge } from './CircleBadge';

/**
 * The mathematical minus sign, usually as wide as the plus, where a hyphen would look shorter.
 */
const MINUS = '\u2212';

type Props = { question: string; answer: string; isOpen: boolean; onPress(): void };

export const FaqRow = ({ question, answer, isOpen, onPress }: Props) => (
  <View style={styles.row}>
    <Touchable aria-expanded={isOpen} aria-label={question} onPress={onPress} style={styles.question}>
      <Typography weight="semibold" style={styles.text}>
        {question}
      </Typography>
      <CircleBadge>{isOpen ? MINUS : '+'}</CircleBadge>
    </Touchable>
    <Collapse isVisible={isOpen}>
      <Typography color="text-secondary" style={styles.answer}>
        {answer}
      </Typography>
    </Collapse>
  </View>
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  question: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  text: { flex: 1 },
  answer: { paddingBottom: presets[3], paddingRight: presets[6] },
});
