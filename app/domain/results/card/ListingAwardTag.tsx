import { AWARD_TAG_SIZE, type AwardInfo, AwardTag } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** At its own size the tag would run under the heart of a narrow card. */
const SCALE = 0.75;

export function ListingAwardTag({ award }: { award: AwardInfo }) {
  return (
    <View style={styles.room}>
      <View style={styles.tag}>
        <AwardTag type={award.tagType} isFirstRank={award.rank === 1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    width: AWARD_TAG_SIZE.width * SCALE,
    height: AWARD_TAG_SIZE.height * SCALE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tag: { ...AWARD_TAG_SIZE, transform: [{ scale: SCALE }] },
});
