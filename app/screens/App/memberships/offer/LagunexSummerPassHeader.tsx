/*
 * Draws the picture, heading and benefits line at the top of the success sheet. The heading is the
 * same in every case, so only the line below it tells a purchase from a membership that existed
 * before.
 */
import { evenLines, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

export type LagunexSummerPassHeaderProps = {
  /** The day until which the membership is paid. */
  expirationDate: string;
  /** The membership renews after that day, and charges again. */
  isMonthly?: boolean;
  /** The guest was a member already: nothing was bought, and the header says so. */
  wasAlreadyMember?: boolean;
};

/**
 * The order matters: an existing membership wins over the plan, and the monthly plan over the
 * date. An empty `expirationDate` drops the part that names a day, so a monthly plan without one
 * reads "Enjoy your benefits from now on." and ends there.
 */
function describeBenefits({ expirationDate, isMonthly, wasAlreadyMember }: LagunexSummerPassHeaderProps) {
  if (wasAlreadyMember) return "You're already a member, so nothing was bought or charged.";
  if (isMonthly)
    return `Enjoy your benefits from now on.${expirationDate && ` Your Monthly Pass renews on ${expirationDate}.`}`;
  if (!expirationDate) return 'Enjoy your Zerazi Ziro benefits from now on';
  return `Enjoy your Zerazi Ziro benefits from now through ${expirationDate}`;
}

export function LagunexSummerPassHeader(props: LagunexSummerPassHeaderProps) {
  return (
    <View style={styles.column}>
      <LagunexSvg icon="LagunexSummerPass" width={200} height={140} />
      <Typography
        role="heading"
        variant="title"
        size="lg"
        weight="extrabold"
        style={[styles.title, evenLines]}
      >
        Get ready to save every month!
      </Typography>
      <Typography color="text-secondary" style={[styles.line, evenLines]}>
        {describeBenefits(props)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: presets[5], paddingBottom: presets[2] },
  title: { marginTop: presets[3], textAlign: 'center' },
  line: { marginTop: presets[2], textAlign: 'center' },
});
