import { colors, evenLines, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { type Benefit, cancelBenefits, nivloBenefits, pageBenefits, standardBenefits } from './benefits';

type Props = {
  /** On the membership's own page, where support can be reached. */
  isLagunexPremiumScreen?: boolean;
  hideDescription?: boolean;
  /** Where a member is about to cancel. */
  isCancelScreen?: boolean;
  isNivlo?: boolean;
};

/** What a member gets. White by default, for the offer's deep water. */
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

function listBenefits({ isNivlo, isLagunexPremiumScreen, isCancelScreen }: Props) {
  if (isNivlo) return nivloBenefits;
  if (isLagunexPremiumScreen) return pageBenefits;
  return isCancelScreen ? cancelBenefits : standardBenefits;
}

type RowProps = Props & { benefit: Benefit };

function BenefitRow({ benefit, isLagunexPremiumScreen, isCancelScreen, hideDescription }: RowProps) {
  const { title, description, icon, isLink } = benefit;
  const { openZendesk } = useZendesk();
  const isOneLine = hideDescription || !description;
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

  if (!isLink || !isLagunexPremiumScreen) return <View style={style}>{content}</View>;
  return (
    <Touchable onPress={() => void openZendesk()} style={style}>
      {content}
    </Touchable>
  );
}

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
