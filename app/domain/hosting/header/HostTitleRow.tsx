import { Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { hostTitleRowStyles } from './hostTitleRowStyles';

type Props = {
  title: string;
  actions: ReactNode;
};

/** The name of a host's tab, and beside it what the tabs offer under `proTab`. */
export function HostTitleRow({ title, actions }: Props) {
  // So that "Manage your hot tub" fits one line.
  const sizeBesideActions = useWindowDimensions().width < 360 ? 'sm' : 'md';

  return (
    <View style={hostTitleRowStyles.titleRow}>
      <Typography
        role="heading"
        variant="title"
        size={actions ? sizeBesideActions : 'lg'}
        weight="extrabold"
        style={styles.title}
      >
        {title}
      </Typography>
      <View style={hostTitleRowStyles.actions}>{actions}</View>
    </View>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
