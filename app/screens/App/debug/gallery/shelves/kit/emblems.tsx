/*
 * Groups the pictures that LagunexSvg draws for payments, sign-in, memberships, passes, hosting
 * and waves, with one exhibit for each group. Every Demo passes names to Emblems, which draws them
 * in a Specimen with the name under each picture. Size, colour and ground apply to a whole
 * Emblems, so pictures that need another look go into a separate one. The names are written out by
 * hand, so a new drawing shows up only once it is added to a list.
 */
import { colors, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const emblems: Exhibit[] = [
  {
    name: 'LagunexSvg: payment marks',
    from: '@/components',
    use: 'The card brand or wallet beside a way to pay.',
    // KlarnaWhite stands apart because dark changes the ground of the whole specimen, and the
    // other marks are shown on the ordinary one.
    Demo: () => (
      <>
        <Emblems
          icons={[
            'Visa',
            'MasterCard',
            'AmericanExpress',
            'DiscoverCard',
            'Jcb',
            'UnknownCard',
            'ApplePay',
            'GooglePay',
            'Klarna',
            'KlarnaBlack',
          ]}
        />
        <Emblems icons={['KlarnaWhite']} dark />
      </>
    ),
  },
  {
    name: 'LagunexSvg: sign-in marks',
    from: '@/components',
    use: 'The logo and the sign-in providers, for a dark ground.',
    Demo: () => (
      <Emblems icons={['LagunexLogo', 'IntroAppleLogo', 'IntroFacebookLogo', 'IntroGoogleLogo']} dark />
    ),
  },
  {
    name: 'LagunexSvg: memberships',
    from: '@/components',
    use: 'Premium, Nivlo and the summer pass, and the benefits that come with them.',
    // Four calls for four looks: two heights, a dark ground and a tint. Moving a name to another
    // list changes how it is drawn, not just where it stands.
    Demo: () => (
      <>
        <Emblems icons={['LagunexPremium', 'Nivlo']} height={96} />
        <Emblems
          icons={['LagunexPremiumPass', 'LagunexNivloPass', 'LagunexSummerPass', 'DuckCardStraight']}
          height={75}
        />
        <Emblems icons={['NivloNew']} dark />
        <Emblems
          icons={[
            'BenefitFees',
            'BenefitCredits',
            'BenefitDiscounts',
            'BenefitCs',
            'BenefitCancellations',
            'RenewPremiumAnytime',
          ]}
          color={colors['accent-500']}
        />
      </>
    ),
  },
  {
    name: 'LagunexSvg: passes',
    from: '@/components',
    use: "The mark of a listing's passes, each kind's badge and card, and the picture of one that ends.",
    // The rows with a height give no width, so the width is left to LagunexSvg. Only the outlined
    // and owned marks are passed a colour here.
    Demo: () => (
      <>
        <Emblems icons={['PassesColored', 'PassesGray', 'PassesColoredUpdated', 'PassesColoredWithBg']} />
        <Emblems
          icons={['PassesOutlined', 'PassesOwnedStar', 'PassesOwnedPerson']}
          color={colors['accent-500']}
        />
        <Emblems icons={['earlyBird', 'weekday', 'anytime']} height={56} />
        <Emblems
          icons={['EarlyBirdCard', 'WeekdayCard', 'AnytimeCard', 'MembershipsErrorCard']}
          height={71}
        />
      </>
    ),
  },
  {
    name: 'LagunexSvg: hosting',
    from: '@/components',
    use: 'The Pro Host badge, the opening of the season, the steps of a deposit and the restroom choices.',
    // ProHostConfetti is the one picture sized by width. In Emblems a width also selects the
    // full-width style, so it gets a line to itself.
    Demo: () => (
      <>
        <Emblems icons={['ProHostColor', 'SummerOptIn']} height={56} />
        <Emblems icons={['ProHostConfetti']} width={240} />
        <Emblems icons={['SecurityDepositStep1', 'SecurityDepositStep2', 'SecurityDepositStep3']} />
        <Emblems
          icons={[
            'residence_restroom_image',
            'private_restroom_image',
            'portable_restroom_image',
            'no_restroom_image',
          ]}
        />
      </>
    ),
  },
  {
    name: 'LagunexSvg: waves',
    from: '@/components',
    use: 'The edge of a band or a photo. They stretch to any width; only Wave takes a colour.',
    // A width of 100% is measured against the box around the picture, so it relies on the
    // full-width style that Emblems picks when a width is given.
    Demo: () => (
      <Emblems
        icons={['Wave', 'TodayWave', 'PartnershipWave']}
        width="100%"
        color={colors['accent-500']}
        dark
      />
    ),
  },
];

/**
 * An icon is optional for LagunexSvg, which can also draw from an address. Here it is required,
 * because the name is also the React key and the caption.
 */
type Props = Pick<LagunexSvgProps, 'width' | 'height' | 'color'> & {
  icons: NonNullable<LagunexSvgProps['icon']>[];
  dark?: boolean;
};

/**
 * The rest of the props goes to every icon in the list, and whether a width is among them decides
 * the layout: with one, each picture takes a full line; without, it shares the row. A name may
 * appear only once in a list, since it is the key.
 */
function Emblems({ icons, dark, ...look }: Props) {
  return (
    <Specimen row dark={dark}>
      {icons.map((icon) => (
        <View key={icon} style={look.width ? styles.line : styles.cell}>
          <LagunexSvg icon={icon} {...look} />
          <Typography size="xs" color={dark ? 'white' : 'text-secondary'}>
            {icon}
          </Typography>
        </View>
      ))}
    </Specimen>
  );
}

/**
 * Two cells at their minimum take 96% of the width, which leaves 4% for a gap, so a third never
 * fits beside them. Because cells grow, one left alone on a line spreads across it. Aligning to
 * the end keeps the captions level under pictures of different heights.
 */
const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: presets[1],
    minWidth: '48%',
    padding: presets[1],
  },
  line: { alignItems: 'center', gap: presets[1], width: '100%' },
});
