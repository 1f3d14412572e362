import { type Drawing, drawing } from '@/components/icon/drawing';

/** The marks of payment methods, memberships and passes, and the waves that edge a band. */
export const emblems = {
  AmericanExpress: drawing(() => require('@/assets/emblems/american-express.svg'), [40, 26]),
  ApplePay: drawing(() => require('@/assets/emblems/apple-pay.svg'), [40, 26]),
  DiscoverCard: drawing(() => require('@/assets/emblems/discover-card.svg'), [40, 26]),
  GooglePay: drawing(() => require('@/assets/emblems/google-pay.svg'), [40, 26]),
  Jcb: drawing(() => require('@/assets/emblems/jcb.svg'), [40, 26]),
  Klarna: drawing(() => require('@/assets/emblems/klarna.svg'), [40, 26]),
  KlarnaBlack: drawing(() => require('@/assets/emblems/klarna-black.svg'), [40, 10]),
  KlarnaWhite: drawing(() => require('@/assets/emblems/klarna-white.svg'), [56, 14]),
  MasterCard: drawing(() => require('@/assets/emblems/master-card.svg'), [40, 26]),
  UnknownCard: drawing(() => require('@/assets/emblems/unknown-card.svg'), [40, 26]),
  Visa: drawing(() => require('@/assets/emblems/visa.svg'), [40, 26]),

  IntroAppleLogo: drawing(() => require('@/assets/emblems/apple-logo.svg')),
  IntroFacebookLogo: drawing(() => require('@/assets/emblems/facebook-logo.svg')),
  IntroGoogleLogo: drawing(() => require('@/assets/emblems/google-logo.svg')),
  LagunexLogo: drawing(() => require('@/assets/logo-white.svg'), [243, 54]),

  DuckCardStraight: drawing(() => require('@/assets/emblems/duck-card.svg'), [30, 20]),
  LagunexNivloPass: drawing(() => require('@/assets/emblems/nivlo-pass.svg'), [48, 34]),
  LagunexPremium: drawing(() => require('@/assets/emblems/lagunex-premium.svg'), [96, 96]),
  LagunexPremiumPass: drawing(() => require('@/assets/emblems/premium-pass.svg'), [48, 34]),
  LagunexSummerPass: drawing(() => require('korvane/assets/passes/summer-pass-card.svg'), [48, 34]),
  Nivlo: drawing(() => require('@/assets/emblems/nivlo.svg'), [40, 40]),
  NivloNew: drawing(() => require('@/assets/emblems/nivlo-hot-tub.svg'), [220, 160]),

  // Drawn for the words that they stand beside, not for their names: this one leads to support.
  BenefitCancellations: drawing(() => require('@phosphor-icons/core/regular/headset.svg')),
  BenefitCredits: drawing(() => require('@phosphor-icons/core/regular/coins.svg')),
  BenefitCs: drawing(() => require('@phosphor-icons/core/regular/shield-check.svg')),
  BenefitDiscounts: drawing(() => require('@phosphor-icons/core/regular/seal-percent.svg')),
  BenefitFees: drawing(() => require('@phosphor-icons/core/regular/receipt-x.svg')),
  RenewPremiumAnytime: drawing(() => require('@phosphor-icons/core/regular/arrows-clockwise.svg')),

  AnytimeCard: drawing(() => require('@/assets/emblems/anytime-card.svg'), [70, 41]),
  EarlyBirdCard: drawing(() => require('@/assets/emblems/early-bird-card.svg'), [70, 41]),
  WeekdayCard: drawing(() => require('@/assets/emblems/weekday-card.svg'), [70, 41]),
  MembershipsErrorCard: drawing(() => require('@/assets/emblems/pass-ending.svg'), [100, 100]),
  PassesColored: drawing(() => require('@/assets/emblems/passes.svg'), [25, 22]),
  PassesColoredUpdated: drawing(() => require('@/assets/emblems/passes-sparkling.svg'), [44, 44]),
  PassesColoredWithBg: drawing(() => require('@/assets/emblems/passes-tile.svg'), [44, 44]),
  PassesGray: drawing(() => require('@/assets/emblems/passes-gray.svg'), [25, 22]),
  PassesOutlined: drawing(() => require('@phosphor-icons/core/regular/ticket.svg')),
  PassesOwnedPerson: drawing(() => require('@phosphor-icons/core/fill/user-fill.svg'), [20, 20]),
  PassesOwnedStar: drawing(() => require('@phosphor-icons/core/fill/star-fill.svg'), [16, 16]),

  ProHostColor: drawing(() => require('@/assets/emblems/pro-host.svg'), [32, 32]),
  ProHostConfetti: drawing(() => require('@/assets/emblems/pro-host-confetti.svg'), [390, 220]),
  SecurityDepositStep1: drawing(() => require('@/assets/emblems/security-deposit-step-1.svg'), [128, 80]),
  SecurityDepositStep2: drawing(() => require('@/assets/emblems/security-deposit-step-2.svg'), [128, 80]),
  SecurityDepositStep3: drawing(() => require('@/assets/emblems/security-deposit-step-3.svg'), [128, 80]),
  SummerOptIn: drawing(() => require('@/assets/emblems/summer-opt-in.svg'), [36, 36]),

  // These stretch to any width and height. The first two are white; `Wave` takes a colour.
  PartnershipWave: drawing(() => require('@/assets/emblems/shore-wave.svg'), [390, 40]),
  TodayWave: drawing(() => require('@/assets/emblems/shore-wave.svg'), [390, 28]),
  Wave: drawing(() => require('@/assets/emblems/wave.svg'), [390, 24]),
} satisfies Record<string, Drawing>;
