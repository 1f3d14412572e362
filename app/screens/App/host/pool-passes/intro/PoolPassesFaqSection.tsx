import { poolPassesIntro, presets, Typography } from 'korvane';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { FaqRow } from './FaqRow';

const { title, items } = poolPassesIntro.faq;

/** Questions and answers, of which one is open at a time. */
export function PoolPassesFaqSection({ titleStyle }: { titleStyle?: StyleProp<TextStyle> }) {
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

const styles = StyleSheet.create({
  section: { gap: presets[2], marginTop: presets[3] },
  title: { textAlign: 'center' },
});
