import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { GuidePageProps } from '../GuideLayout';
import { useFooterHeight } from '../useFooterHeight';
import { BLANK_END, useReachedEnd } from './useReachedEnd';

type Opening = { title: string; intro: string } | { opening: ReactNode };

type Props = GuidePageProps & Opening & { children: ReactNode };

export function GuidePage({ variant, onReachedPageEnd, children, ...opening }: Props) {
  const { height } = useFooterHeight();
  const reachedEnd = useReachedEnd(onReachedPageEnd);

  return (
    <ScrollView
      {...reachedEnd}
      nestedScrollEnabled
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        variant !== 'mobile' && styles.wide,
        { paddingBottom: height + BLANK_END },
      ]}
    >
      {'title' in opening ? (
        <View style={styles.opening}>
          <Typography role="heading" variant="title" size="xl" weight="extrabold">
            {opening.title}
          </Typography>
          <Typography size="lg" color="text-secondary">
            {opening.intro}
          </Typography>
        </View>
      ) : (
        opening.opening
      )}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['background-primary'] },
  content: { gap: presets[6], paddingTop: presets[4], paddingHorizontal: presets[4] },
  wide: { width: '100%', maxWidth: 680 + 2 * presets[4], alignSelf: 'center' },
  opening: { gap: 12 },
});
