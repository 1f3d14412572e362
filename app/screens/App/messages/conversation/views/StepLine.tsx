import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { keepNumbers } from './keepNumbers';

type Props = { icon?: IconName; color?: string; message: string };

/** What has become of a booking. The icon stands in the text, so that it stays with the first word where that wraps. */
export const StepLine = ({ icon, color, message }: Props) => (
  <CentredText preset="subheadline" color="dark-gray">
    {icon && (
      <View aria-hidden style={styles.icon}>
        <LagunexSvg icon={icon} width={ICON} height={ICON} color={color} />
      </View>
    )}
    {keepNumbers(message)}
  </CentredText>
);

const ICON = 18;

const styles = StyleSheet.create({
  // On the baseline it would stand too high.
  icon: { width: ICON + 6, height: ICON, transform: [{ translateY: 4 }] },
});
