/*
 * Lays out the Pro tab's title as a heading beside an actions slot, whose view is rendered even
 * when no actions are passed.
 */
import { proTabHeader, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { hostTitleRowStyles } from '@/domain/hosting/header/hostTitleRowStyles';

export const ProTitleRow = ({ actions }: { actions?: ReactNode }) => (
  <View style={hostTitleRowStyles.titleRow}>
    <Typography role="heading" variant="title" size="lg" weight="extrabold">
      {proTabHeader.header.title}
    </Typography>
    <View style={hostTitleRowStyles.actions}>{actions}</View>
  </View>
);
