import Confetti from '@phosphor-icons/core/fill/confetti-fill.svg';
import Paw from '@phosphor-icons/core/fill/paw-print-fill.svg';
import Trophy from '@phosphor-icons/core/fill/trophy-fill.svg';
import Family from '@phosphor-icons/core/fill/users-three-fill.svg';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { AwardTagType } from './AwardTagType';
import Wreath from './wreath.svg';

export const AWARD_TAG_SIZE = { width: 213, height: 43 } as const;

const WREATH = { width: 41, height: 28 };
const EMBLEM_SIZE = 15;

const LOOKS = {
  LAGUNEX: { Emblem: Trophy, shades: [colors['pass-promotion-gradient-start'], colors['accent-700']] },
  PETS: { Emblem: Paw, shades: [colors['green-500'], colors['green-900']] },
  ULTIMATE: { Emblem: Confetti, shades: [colors['fans-shop'], colors['pass-promotion-gradient-end']] },
  FAMILIES: { Emblem: Family, shades: [colors['accent-500'], colors.dinker] },
} as const;

const GOLD = [colors['yellow-600'], colors['yellow-800']] as const;

export type AwardTagProps = {
  type: AwardTagType;
  /** Gilds our own award; the others have no ranks. */
  isFirstRank?: boolean;
};

export function AwardTag({ type, isFirstRank = false }: AwardTagProps) {
  const { Emblem, shades } = LOOKS[type];

  return (
    <LinearGradient
      colors={type === AwardTagType.LAGUNEX && isFirstRank ? GOLD : shades}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.tag}
    >
      <View aria-hidden style={styles.wreath}>
        <Wreath {...WREATH} color={colors.white} style={styles.leaves} />
        <Emblem width={EMBLEM_SIZE} height={EMBLEM_SIZE} color={colors.white} />
      </View>
      <Typography
        weight="extrabold"
        fontSize="font/size/lg"
        leading="none"
        letterSpacing={0.4}
        color="white"
        numberOfLines={1}
        allowFontScaling={false}
        style={styles.words}
      >
        Award Winning
      </Typography>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  tag: {
    ...AWARD_TAG_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    paddingTop: 8,
    paddingBottom: 6,
    paddingLeft: 9,
    borderRadius: radius.md,
  },
  wreath: { ...WREATH, alignItems: 'center', justifyContent: 'center' },
  leaves: { position: 'absolute', top: 0, left: 0 },
  // Takes the right inset too, so that a phone which draws the face wider does not cut it.
  words: { flex: 1 },
});
