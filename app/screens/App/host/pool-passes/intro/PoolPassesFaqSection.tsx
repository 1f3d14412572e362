/*
 * Lists the questions from the shared copy and unfolds their answers. The section holds the index
 * of the open row, and the rows just report presses and draw what they are told.
 */
import { colors, poolPassesIntro, presets, Touchable, Typography } from 'korvane';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Collapse } from '@/components';
import { CircleBadge } from './CircleBadge';

const { title, items } = poolPassesIntro.faq;

/** Questions and answers, of which one is open at a time. */
export function PoolPassesFaqSection({ titleStyle }: { titleStyle?: StyleProp<TextStyle> }) {
  // Undefined while all rows are closed, as at first. A single index closes the old row by opening
  // another: with row 0 open, a press on row 2 stores 2, and a second press on row 2 stores
  // undefined. Test it against undefined and not for truthiness, since 0 is a valid row.
  const [openIndex, setOpenIndex] = useState<number>();

  return (
    <View style={styles.section}>
      <Typography role="heading" variant="title" size="sm" weight="bold" style={[styles.title, titleStyle]}>
        {title}
      </Typography>
      <View>
        {items.map((item, index) => (
          <FaqRow
            key={item.question}
            {...item}
            isOpen={index === openIndex}
            onPress={() => setOpenIndex(index === openIndex ? undefined : index)}
          />
        ))}
      </View>
    </View>
  );
}

const MINUS = '\u2212';

type FaqRowProps = { question: string; answer: string; isOpen: boolean; onPress(): void };

/**
 * This is the row that the section above renders. It may be declared below its use because the
 * section first runs after the whole module has been evaluated.
 */
const FaqRow = ({ question, answer, isOpen, onPress }: FaqRowProps) => (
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
  section: { gap: presets[2], marginTop: presets[3] },
  title: { textAlign: 'center' },
  row: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  question: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  text: { flex: 1 },
  answer: { paddingBottom: presets[3], paddingRight: presets[6] },
});
