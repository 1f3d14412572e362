import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, verticalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { keepNumbers } from './keepNumbers';

type Props = {
  /** A `LagunexSvg` name. */
  icon?: string;
  message: string;
  children?: ReactNode;
};

/** Tells both people of a step in their booking, in the middle between their messages. */
export function SystemNotice({ icon, message, children }: Props) {
  return (
    <View style={styles.notice}>
      {!!icon && <LagunexSvg icon={icon} color={colors['icon-secondary']} width={20} height={20} />}
      <CentredText preset="subheadline" color="dark-gray">
        {keepNumbers(message)}
      </CentredText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: presets[1],
    marginVertical: verticalSpacing.medium,
    paddingVertical: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.large,
    borderRadius: moderateScale(80),
    backgroundColor: colors['background-secondary'],
  },
});
