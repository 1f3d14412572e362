/*
 * Shows one check of a listing as an icon, a title with a status badge, a description, an optional
 * highlight and a caret. The contents are built once, then put in a plain view or, when `onPress`
 * is given, in a touchable with the same card style. Both forms therefore look alike, and only the
 * second reacts to a press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import type { ListingHealthStatus } from './ListingHealthStatus';
import { StatusBadge } from './StatusBadge';

type ListingHealthCardProps = {
  title: string;
  iconName: IconName;
  /**
   * A status that `StatusBadge` has no look for leaves out the badge alone; the rest of the row
   * still shows.
   */
  status: ListingHealthStatus;
  description: string;
  /** What needs a look, under the description. */
  highlight?: string;
  onPress?(): void;
  testID?: string;
};

/** One row of a listing's health report. */
export function ListingHealthCard({
  title,
  iconName,
  status,
  description,
  highlight,
  onPress,
  testID,
}: ListingHealthCardProps) {
  // The highlight is turned into a boolean first because an empty string would otherwise be left
  // as a bare child of a `View`, and React Native wants text inside a text component.
  const content = (
    <>
      <Icon name={iconName} width={24} color="secondary" />
      <View style={styles.column}>
        <View style={styles.titleRow}>
          <Typography
            weight="semibold"
            color="primary"
            letterSpacing={-0.2}
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </Typography>
          <StatusBadge status={status} />
        </View>
        <Typography
          size="sm"
          weight="medium"
          color="text-secondary"
          lineHeight={19}
          style={styles.description}
        >
          {description}
        </Typography>
        {!!highlight && (
          <View style={styles.highlight}>
            <Icon name="circle-warning" width={16} color="yellow-800" />
            <Typography size="xs" weight="medium" color="yellow-800" style={styles.highlightText}>
              {highlight}
            </Typography>
          </View>
        )}
      </View>
      <Icon name="caret-right" width={16} color="secondary" style={styles.caret} />
    </>
  );

  if (!onPress) {
    return (
      <View testID={testID} style={styles.card}>
        {content}
      </View>
    );
  }
  // The arrow function drops the press event, so `onPress` is called with no arguments, as its
  // type says.
  return (
    <Touchable testID={testID} pressedOpacity={0.7} onPress={() => onPress()} style={styles.card}>
      {content}
    </Touchable>
  );
}

/**
 * While title and badge share a line, the title grows into the free width and pushes the badge to
 * the far end.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: colors['blackAlpha-14'],
    borderRadius: 16,
    backgroundColor: colors['neutralLight-50'],
  },
  column: { flex: 1, gap: presets[1] },
  // On a narrow card, the badge stands under the title.
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: presets[2],
    rowGap: presets[1],
  },
  title: { flexGrow: 1, flexShrink: 1 },
  description: { marginTop: 2 },
  highlight: { flexDirection: 'row', alignItems: 'center', gap: presets[1], marginTop: presets[1] },
  highlightText: { flexShrink: 1 },
  caret: { marginLeft: presets[1] },
});
