/*
 * Shows the app's illustrations in captioned groups, each picture above its own name. Both
 * exhibits pass lists of names to Pictures, which lays them out in a wrapping grid and applies one
 * colour and one background to the whole group. The lists are written by hand, so a picture added
 * to the table appears here only once its name is added too.
 */
import { colors, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { illustrations as table } from '@/components/icon/tables/illustrations';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const illustrations: Exhibit[] = [
  {
    name: 'LagunexSvg: scenes',
    from: '@/components',
    use: 'The illustration of an empty list, an error, bad news or a celebration, at its own size.',
    Demo: () => (
      <>
        <Pictures
          caption="Nothing here"
          names={['EmptyChat', 'EmptyList', 'ListingEmptyState', 'PickDate', 'Error404', 'ErrorNetwork']}
        />
        <Pictures caption="Bad news" names={['DeflatedBall', 'PiggySad', 'RequestDecline', 'OffSeason']} />
        <Pictures caption="Good news" names={['ConfettiLeft', 'ConfettiRight', 'Confetti', 'AllInPricing']} />
        <Pictures caption="Over a dimmed photo" names={['OpenForBusiness']} dark />
      </>
    ),
  },
  {
    name: 'LagunexSvg: small pictures',
    from: '@/components',
    use: 'The illustration of a card or a row: promotions, the piggy bank, lifeguards.',
    // The last group passes a color, which goes to every picture in it; the other groups leave
    // color undefined.
    Demo: () => (
      <>
        <Pictures
          caption="Promotions"
          names={[
            'PromoCodeCta',
            'DealsCta',
            'FansCta',
            'WeeklyDiscountsCta',
            'AbandonCartCta',
            'AbandonCartBasket',
            'AbandonCartMoney',
            'AbandonCartMsg',
          ]}
        />
        <Pictures
          caption="Credits and earnings"
          names={[
            'PiggyEarnings',
            'PiggyShare',
            'PiggyBankEveryMonth',
            'Piggy',
            'PiggyBank',
            'PiggyBankCredits',
            'PiggyView',
            'PiggyBookings',
          ]}
        />
        <Pictures caption="What a host loses" names={['PenaltyEarnings', 'PenaltySearch', 'PenaltyRepeat']} />
        <Pictures
          caption="At the pool"
          names={[
            'Lifebuoy',
            'LifebuoyGrey',
            'NoLifeGuard',
            'NoLifeGuardSelected',
            'LifeMonitor',
            'LifeMonitorFailed',
            'PalmTree',
          ]}
        />
        <Pictures
          caption="Tinted by color"
          names={['Duckie', 'ExtendClock', 'ExtendClockCard']}
          color={colors['accent-500']}
        />
      </>
    ),
  },
];

/**
 * Names are checked against the keys of the illustrations table, so a misspelt or removed one
 * fails to compile. The table is imported as a type only, so this check adds no runtime import.
 */
type Props = { caption: string; names: (keyof typeof table)[]; color?: string; dark?: boolean };

/**
 * Names double as React keys, so a group must not list one twice. The dark flag changes the
 * specimen's background and the lettering together, because the secondary text colour is meant for
 * a light ground.
 */
function Pictures({ caption, names, color, dark }: Props) {
  return (
    <Specimen caption={caption} dark={dark}>
      <View style={styles.grid}>
        {names.map((name) => (
          <View key={name} style={styles.cell}>
            <LagunexSvg icon={name} color={color} />
            <Typography selectable size="xxs" color={dark ? 'white' : 'text-secondary'}>
              {name}
            </Typography>
          </View>
        ))}
      </View>
    </Specimen>
  );
}

/**
 * A minimum width of 48% puts at most two cells in a row: two take 96%, a third would need 144%.
 * Growing fills the remainder, so the last of an odd group, such as PalmTree among seven, gets a
 * row to itself.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', rowGap: presets[3] },
  cell: { flexGrow: 1, alignItems: 'center', gap: presets[1], minWidth: '48%' },
});
