/*
 * Draws the top of the Pro tab: the title row, the listing selector and the switch between the two
 * sections. It keeps no state of its own: a choice goes out through `onTabChange`, and the switch
 * follows once the parent passes the new `activeTab` back.
 */
import { colors, HorizontalButtonSelector, presets, proTabHeader, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';

/**
 * The labels are for display only. The options carry fixed `ProTabActiveTab` values, so a section
 * can be renamed without affecting the selection.
 */
type Props = {
  activeTab: ProTabActiveTab;
  proTabLabel: string;
  promoteTabLabel: string;
  /** There is something that the host has not seen yet. */
  showPromoteBadge: boolean;
  onTabChange(tab: ProTabActiveTab): void;
  headerActions: ReactNode;
  listingSelector?: ReactNode;
};

export const ProTabHeader = ({
  activeTab,
  proTabLabel,
  promoteTabLabel,
  showPromoteBadge,
  onTabChange,
  headerActions,
  listingSelector,
}: Props) => (
  <View style={proTabHeaderStyles.header}>
    <HostTitleRow title={proTabHeader.header.title} actions={headerActions} />
    {listingSelector}
    <View style={proTabHeaderStyles.sections}>
      <HorizontalButtonSelector
        variant="capsule"
        size="md"
        accessibilityLabel="Section"
        options={[
          { label: proTabLabel, value: ProTabActiveTab.Fans },
          { label: promoteTabLabel, value: ProTabActiveTab.Marketing },
        ]}
        selectedValue={activeTab}
        onValueChange={onTabChange}
      />
      {showPromoteBadge && <View testID="PromoteDot" style={proTabHeaderStyles.dot} />}
    </View>
  </View>
);

/**
 * The border lies within this size: 2 on each side leaves 8 of the accent colour.
 */
const DOT = 12;

/**
 * The dot is placed over the top right corner of `sections`, so it moves nothing when it comes or
 * goes. Without `pointerEvents: 'none'` it would catch presses meant for the option beneath it.
 */
export const proTabHeaderStyles = StyleSheet.create({
  header: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  sections: { marginTop: presets[1] },
  dot: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    right: 4,
    width: DOT,
    height: DOT,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
