import { colors, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { MenuSection } from './MenuSection';
import { RowSkeleton } from './RowSkeleton';
import { SectionListRow } from './SectionListRow';

type Props = {
  data: MenuSection[];
  /** Whose menu it is: its rows complete the to-dos of no other. */
  listingId: string | number | null | undefined;
  /** Of the rows; what stands above them has its own. */
  addHorizontalSpacing?: boolean;
  /** Scrolls with the rows. */
  headerComponent?: ReactNode;
};

/** A menu of a listing's editors. Its frame must not scroll. */
export const SectionList = ({ data, listingId, addHorizontalSpacing = false, headerComponent }: Props) => (
  <ScrollView
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
  >
    {headerComponent}
    {data
      .filter(({ isHidden }) => !isHidden)
      .map((section, index) => (
        <View
          key={section.title ?? index}
          style={[section.showTopSpace && styles.apart, addHorizontalSpacing && styles.margins]}
        >
          {!!section.title && <Heading {...section} />}
          {section.data.map(
            ({ visible = true, ...row }) =>
              visible &&
              (row.isAwaited ? (
                <RowSkeleton key={row.label} />
              ) : (
                <SectionListRow key={row.label} row={row} listingId={listingId} />
              )),
          )}
        </View>
      ))}
  </ScrollView>
);

const Heading = ({ title, titleRight, onTitleRightPress }: MenuSection) => (
  <View style={styles.heading}>
    <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
      {title}
    </Text>
    {!!titleRight && (
      <Touchable onPress={onTitleRightPress} style={styles.link}>
        <Text color="blue">{titleRight}</Text>
        <StrokeGlyphIcon name="chevron-right" size={18} color={colors['accent-500']} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: presets[4] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  apart: { marginTop: presets[4] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
});
