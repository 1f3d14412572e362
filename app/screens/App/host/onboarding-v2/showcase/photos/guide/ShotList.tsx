/*
 * Lists the recommended shots, and below them the advanced ones behind a toggle. It has no state
 * of its own: the parent passes isAdvancedOpen and changes it in onToggle, so the choice can
 * outlast this component. Headings come from the shared guide texts and the entries from
 * guideItems, and each entry is drawn by GuideItem.
 */
import { Icon, photoGuide, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { GuideItem } from './GuideItem';
import { ADVANCED_SHOTS, RECOMMENDED_SHOTS } from './guideItems';

type Props = { isAdvancedOpen: boolean; onToggle(): void };

/**
 * Taken from the guide texts as they are, so these headings aren't adapted to the listing type,
 * unlike the words inside the items.
 */
const { title, recommended, advanced } = photoGuide.captureShotList;

export function ShotList({ isAdvancedOpen, onToggle }: Props) {
  // The text and the caret of the toggle, its aria-expanded and the advanced list all depend on
  // the same flag, so they can't disagree.
  return (
    <>
      <Typography role="heading" variant="title" size="base">
        {title}
      </Typography>
      <Typography weight="semibold">{recommended.title}</Typography>
      {RECOMMENDED_SHOTS.map((item) => (
        <GuideItem key={item.title} {...item} />
      ))}

      <View style={styles.advanced}>
        <Typography weight="semibold" style={styles.heading}>
          {advanced.title}
        </Typography>
        <Touchable aria-expanded={isAdvancedOpen} onPress={onToggle} style={styles.toggle}>
          <Typography weight="semibold" color="text-accent">
            {isAdvancedOpen ? advanced.hideList : advanced.showList}
          </Typography>
          <Icon name={isAdvancedOpen ? 'caret-up' : 'caret-down'} width={16} color="text-accent" />
        </Touchable>
      </View>
      {isAdvancedOpen && (
        <>
          <Typography size="sm" color="secondary">
            {advanced.description}
          </Typography>
          {ADVANCED_SHOTS.map((item) => (
            <GuideItem key={item.title} {...item} />
          ))}
        </>
      )}
    </>
  );
}

/**
 * The heading takes up the free width, which pushes the toggle to the right edge.
 */
const styles = StyleSheet.create({
  advanced: { flexDirection: 'row', alignItems: 'center', marginTop: presets[2] },
  heading: { flex: 1 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
