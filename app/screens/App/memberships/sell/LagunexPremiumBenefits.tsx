/*
 * Lists the benefits of a membership on the offer, the membership's own page, the cancel screen
 * and for the Nivlo pass. The flags in the props first choose one of four fixed lists, and are
 * then handed on to each row, which derives its icon, colour and spacing from them. Because list
 * and look are decided separately, a Nivlo list still takes on the look of the screen it stands
 * on. Only the row for support can be pressed, and only on the membership's own page.
 */
import { colors, evenLines, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { useZendesk } from '@/screens/App/support/useZendesk';

type Props = {
  /** On the membership's own page, where support can be reached. */
  isLagunexPremiumScreen?: boolean;
  /**
   * Also drops the "Benefits" heading, and centres each row on its icon, since only the title is
   * left.
   */
  hideDescription?: boolean;
  /** Where a member is about to cancel. */
  isCancelScreen?: boolean;
  /**
   * Decides the list before the other flags do. The note about what counts as a Nivlo needs
   * `isLagunexPremiumScreen` as well.
   */
  isNivlo?: boolean;
};

/** What a member gets. By default the words are white, since the offer stands on dark blue. */
export function LagunexPremiumBenefits(props: Props) {
  const { isLagunexPremiumScreen, isCancelScreen, isNivlo, hideDescription } = props;

  return (
    <View>
      {isLagunexPremiumScreen && !hideDescription && (
        <Typography role="heading" variant="title" size="sm" weight="bold">
          Benefits
        </Typography>
      )}
      {isCancelScreen && (
        <Typography role="heading" variant="title" size="sm" weight="bold" color="accent-500">
          Keep yout benefits!
        </Typography>
      )}
      {listBenefits(props).map((benefit) => (
        <BenefitRow key={benefit.title} {...props} benefit={benefit} />
      ))}
      {isLagunexPremiumScreen && isNivlo && (
        <View style={styles.note}>
          <LagunexSvg icon="Nivlo" width={40} height={40} />
          <Typography size="sm" color="text-secondary" style={[styles.noteText, evenLines]}>
            Nivlos include hot tubs, indoor pools, year round heated pools and saunas.
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The order of the checks matters: `isNivlo` beats the screen. With `isNivlo` and `isCancelScreen`
 * both set, the rows come from `nivloBenefits`, while the heading and the row style are still
 * those of the cancel screen.
 */
function listBenefits({ isNivlo, isLagunexPremiumScreen, isCancelScreen }: Props) {
  if (isNivlo) return nivloBenefits;
  if (isLagunexPremiumScreen) return pageBenefits;
  return isCancelScreen ? cancelBenefits : standardBenefits;
}

type RowProps = Props & { benefit: Benefit };

function BenefitRow({ benefit, isLagunexPremiumScreen, isCancelScreen, hideDescription }: RowProps) {
  const { title, description, icon, isLink } = benefit;
  // Called in each row, pressable or not, because a hook can't stand behind a condition.
  const { openZendesk } = useZendesk();
  // Also true for the cancel and Nivlo lists, whose benefits have no description.
  const isOneLine = hideDescription || !description;
  // Used as a text colour and as a key of `colors` for the chevron, so a new value has to exist in
  // both.
  const color = isLagunexPremiumScreen || isCancelScreen ? 'text-secondary' : 'white';
  const style = [styles.row, isCancelScreen ? styles.close : styles.apart, isOneLine && styles.centredRow];

  const content = (
    <>
      {isLagunexPremiumScreen ? (
        <View style={styles.tile}>
          <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
        </View>
      ) : (
        !isCancelScreen && <LagunexSvg icon="CheckBold" width={24} height={30} color={colors.white} />
      )}
      {isCancelScreen && <LagunexSvg icon={icon} width={24} height={24} color={colors['neutralLight-600']} />}
      <View style={styles.words}>
        <Typography weight={isCancelScreen ? 'regular' : 'bold'} color={color}>
          {title}
        </Typography>
        {!isOneLine && (
          <Typography size="sm" color={color}>
            {joinLastWords(description)}
          </Typography>
        )}
      </View>
      {isLink && !isCancelScreen && (
        <LagunexSvg icon="ChevronRight" color={colors[color]} style={styles.chevron} />
      )}
    </>
  );

  // Off the membership's own page even the support row is a plain view, so it neither reacts to a
  // press nor is announced as something to press.
  if (!isLink || !isLagunexPremiumScreen) return <View style={style}>{content}</View>;
  return (
    <Touchable onPress={() => void openZendesk()} style={style}>
      {content}
    </Touchable>
  );
}

/**
 * `title` is the React key of its row, so it must be unique within a list. Without `description`
 * the row is a single centred line.
 */
type Benefit = { title: string; description?: string; icon: IconName; isLink?: boolean };

/**
 * Shared by the page and the offer, as are `credits`, `deals` and `support`: a change of wording
 * here shows in both places.
 */
const fees: Benefit = {
  title: '$0 service fees on every Lagunex',
  description:
    'Skip the fees on bookings up to $250. Planning a bigger party? You’ll still get deep discounts.',
  icon: 'BenefitFees',
};
const credits: Benefit = {
  title: 'Earn $1 credit for every $10 you spend.',
  description: 'Get $1 in Lagunex credits for every $10 you spend.',
  icon: 'BenefitCredits',
};
const deals: Benefit = {
  title: 'Exclusive deals, like promo codes',
  description:
    'Members get first dibs on limited-time promo codes. Straight to your inbox and chat. No hunting, no hassle.',
  icon: 'BenefitDiscounts',
};
const support: Benefit = {
  title: 'Priority customer support',
  description:
    'Summer gets busy. Get bumped to the front of the line, if you need help. We’re there for you first.',
  icon: 'BenefitCancellations',
  isLink: true,
};

const pageBenefits: readonly Benefit[] = [
  fees,
  credits,
  deals,
  {
    title: 'Free cancellations',
    description: 'No extra fees when canceling eligible bookings',
    icon: 'BenefitCs',
  },
  support,
];

/**
 * The offer draws the same tick before each row, so these icons don't show there. They do show on
 * the page for the entries that it shares.
 */
const standardBenefits: readonly Benefit[] = [
  fees,
  credits,
  {
    title: 'Never pay cancellation fees ',
    description: 'Never pay Lagunex cancellation fees.',
    icon: 'BenefitCancellations',
  },
  deals,
  support,
];

const cancelBenefits: readonly Benefit[] = [
  { title: '$0 service fees on every booking', icon: 'BenefitFees' },
  { title: 'Free credits every booking', icon: 'BenefitCredits' },
  { title: 'Free cancellations!', icon: 'BenefitDiscounts' },
  { title: 'Exclusive discounts', icon: 'BenefitCs' },
  { title: 'Priority support for your peace of mind', icon: 'BenefitCancellations' },
];

/**
 * Built from bare titles, all with one icon, which appears on the membership's own page and the
 * cancel screen. The offer shows its tick instead.
 */
const nivloBenefits: readonly Benefit[] = [
  'Exclusive Access to nivlos listings.',
  '$0 service fees on Nivlos listings.',
  'Earn $1 credit for every $10 you spend.',
  'Never pay cancellation fees.',
  'Priority support for your peace of mind.',
].map((title) => ({ title, icon: 'BenefitFees' }));

/**
 * The `20` added to the accent colour is a hexadecimal alpha: 0x20 is 32 of 255, about 13% opaque.
 * This works only while `accent-500` is a six-digit hex colour. `flex: 1` on the words lets long
 * text wrap inside the row and keeps the chevron at its far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  centredRow: { alignItems: 'center' },
  close: { marginTop: presets[2] },
  apart: { marginTop: presets[3] },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: `${colors['accent-500']}20`,
  },
  words: { flex: 1, gap: 2 },
  chevron: { alignSelf: 'center' },
  note: {
    alignItems: 'center',
    gap: presets[2],
    marginTop: presets[4],
    padding: presets[3],
    borderRadius: 10,
    backgroundColor: colors['background-tertiary'],
  },
  noteText: { textAlign: 'center' },
});
