import { colors, presets, radius, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = {
  text: string;
  /** Why the last press did not choose this place. */
  problem?: string;
  /** Stands under the name. */
  note?: string;
  /** The place was pressed, and is being looked up. */
  isBusy?: boolean;
  /** The place's name is not known yet. */
  isLoading?: boolean;
  onPress(): void;
};

/** A place to choose: its name, and under it where that lies. */
export function PlaceRow({ text, problem, note, isBusy, isLoading, onPress }: Props) {
  const { name, region } = splitPlace(text);
  useAnnouncement(problem);

  return (
    <Touchable
      aria-label={[text, problem ?? note].filter(Boolean).join('. ')}
      aria-busy={isBusy || isLoading}
      disabled={isLoading}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.tile}>
        <Icon icon="locationPin" />
      </View>
      <View style={styles.words}>
        <Text preset="p" weight="regular" isLoading={isLoading} placeholderWidth={60} text={name} />
        {!!region && !isLoading && <Text preset="h5" weight="regular" text={region} style={styles.region} />}
        {!!(problem ?? note) && (
          <Text
            preset="h5"
            weight="regular"
            text={problem ?? note}
            style={problem ? styles.problem : styles.region}
          />
        )}
      </View>
      {isBusy && <ActivityIndicator aria-hidden color={colors['accent-500']} style={styles.spinner} />}
    </Touchable>
  );
}

/** Australian addresses have no comma before the state: "Bondi NSW, Australia". */
const NAME_AND_REGION = /^(.+?)(?:, | (?=(?:ACT|NSW|NT|QLD|SA|TAS|VIC|WA)\b))(.+)$/;

/** "Silver Lake, Los Angeles, CA" is Silver Lake in "Los Angeles, CA". */
function splitPlace(text: string): { name: string; region?: string } {
  const [, name = text, region] = NAME_AND_REGION.exec(text) ?? [];
  return { name, region };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: presets[3],
    paddingVertical: presets[2],
  },
  tile: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['background-tertiary'],
  },
  words: { flex: 1, minHeight: 44, justifyContent: 'center' },
  spinner: { height: 44 },
  region: { color: colors['text-secondary'] },
  problem: { color: colors['text-danger'] },
});
