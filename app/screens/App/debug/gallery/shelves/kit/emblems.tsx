import { colors, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

type Group = Pick<LagunexSvgProps, 'width' | 'height' | 'color'> & {
  icons: NonNullable<LagunexSvgProps['icon']>[];
  dark?: boolean;
};

function Emblems({ icons, dark, ...look }: Group) {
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

const exhibit = (subject: string, use: string, ...groups: Group[]): Exhibit => ({
  name: `LagunexSvg: ${subject}`,
  from: '@/components',
  use,
  Demo: () => groups.map((group) => <Emblems key={group.icons[0]} {...group} />),
});

export const emblems: Exhibit[] = [
  exhibit(
    'payment marks',
    'The card brand or wallet beside a way to pay.',
    { icons: ['Visa', 'MasterCard', 'AmericanExpress', 'DiscoverCard', 'Jcb', 'UnknownCard'] },
    { icons: ['ApplePay', 'GooglePay', 'Klarna', 'KlarnaBlack'] },
    { icons: ['KlarnaWhite'], dark: true },
  ),
  exhibit('sign-in marks', 'The logo and the sign-in providers, for a dark ground.', {
    icons: ['LagunexLogo', 'IntroAppleLogo', 'IntroFacebookLogo', 'IntroGoogleLogo'],
    dark: true,
  }),
  exhibit(
    'memberships',
    'Premium, Nivlo and the summer pass, and the benefits that come with them.',
    { icons: ['LagunexPremium', 'Nivlo'], height: 96 },
    {
      icons: ['LagunexPremiumPass', 'LagunexNivloPass', 'LagunexSummerPass', 'DuckCardStraight'],
      height: 75,
    },
    { icons: ['NivloNew'], dark: true },
    {
      icons: [
        'BenefitFees',
        'BenefitCredits',
        'BenefitDiscounts',
        'BenefitCs',
        'BenefitCancellations',
        'RenewPremiumAnytime',
      ],
      color: colors.blue,
    },
  ),
  exhibit(
    'passes',
    "The mark of a listing's passes, each kind's badge and card, and the picture of one that ends.",
    { icons: ['PassesColored', 'PassesGray', 'PassesColoredUpdated', 'PassesColoredWithBg'] },
    { icons: ['PassesOutlined', 'PassesOwnedStar', 'PassesOwnedPerson'], color: colors.blue },
    { icons: ['earlyBird', 'weekday', 'anytime'], height: 71 },
    { icons: ['EarlyBirdCard', 'WeekdayCard', 'AnytimeCard', 'MembershipsErrorCard'], height: 71 },
  ),
  exhibit(
    'hosting',
    'The Pro Host badge, the opening of the season, the steps of a security deposit and the restroom choices.',
    { icons: ['ProHostColor', 'SummerOptIn'], height: 56 },
    { icons: ['ProHostConfetti'], width: 240 },
    { icons: ['SecurityDepositStep1', 'SecurityDepositStep2', 'SecurityDepositStep3'] },
    {
      icons: [
        'residence_restroom_image',
        'private_restroom_image',
        'portable_restroom_image',
        'no_restroom_image',
      ],
    },
  ),
  exhibit('waves', 'The edge of a band or a photo. They stretch to any width; only Wave takes a colour.', {
    icons: ['Wave', 'TodayWave', 'PartnershipWave'],
    width: '100%',
    color: colors.blue,
    dark: true,
  }),
];

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: presets[1],
    minWidth: 96,
    padding: presets[1],
  },
  line: { alignItems: 'center', gap: presets[1], width: '100%' },
});
