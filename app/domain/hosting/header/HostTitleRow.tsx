import { Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/theme/scaling';
import { hostTitleRowStyles } from './hostTitleRowStyles';

type Props = {
  title: string;
  actions: ReactNode;
};

/** The name of a host's tab, and beside it what the tabs offer under `proTab`. */
export const HostTitleRow = ({ title, actions }: Props) => (
  <View style={hostTitleRowStyles.titleRow}>
    <Typography
      role="heading"
      variant="title"
      size={actions ? SIZE_BESIDE_ACTIONS : 'lg'}
      weight="extrabold"
      style={styles.title}
    >
      {title}
    </Typography>
    <View style={hostTitleRowStyles.actions}>{actions}</View>
  </View>
);

/** So that "Manage your hot tub" fits one line. */
const SIZE_BESIDE_ACTIONS = windowWidth < 360 ? 'sm' : 'md';

const styles = StyleSheet.create({ title: { flex: 1 } });
