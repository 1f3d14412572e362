/*
 * Draws the search button and, beside it, a strip of tabs that scrolls sideways. It keeps no tab
 * state itself: a press reports the category, and the tab looks selected once the parent passes it
 * back as activeTab.
 */
import { Button, colors, HorizontalScroll, IconButton, LinearGradient, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { useTabStrip } from '@/components/list/useTabStrip';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ManageCategory } from '@/core/enums/manage';
import type { GetManageListingQuery } from '@/core/graphql/generated';

/**
 * One entry of the categories in the listing query, so the tabs take the server's shape as it is.
 */
export type ManageCategoryTab = GetManageListingQuery['manageListing']['categories'][number];

type Props = {
  activeTab: ManageCategory;
  tabs: readonly ManageCategoryTab[];
  onTabChange(category: ManageCategory): void;
  onSearchPress(): void;
};

/** The hub's tabs, and the way to its search. */
export function ManageHeader({ activeTab, tabs, onTabChange, onSearchPress }: Props) {
  // The hook gets the open tab, the strip's ref and, through handleLayout, the layout of each tab
  // under its category. A tab without that handler would be unknown to it.
  const { strip, handleLayout } = useTabStrip(activeTab);

  return (
    <View style={styles.header}>
      <IconButton
        icon="magnifying-glass"
        variant="tertiary"
        borderWidth={1}
        accessibilityLabel="Search settings"
        onPress={onSearchPress}
      />
      <View style={styles.strip}>
        <HorizontalScroll ref={strip} role="tablist" {...mouseDragProps} contentContainerStyle={styles.tabs}>
          {tabs.map(({ category, title, isComplete }) => {
            // Exactly the tab whose category equals activeTab is open; if the server sends no such
            // category, none is.
            const isOpen = category === activeTab;
            // The dot is only seen, so the label says the same in words: an unfinished 'Guests' is
            // read as 'Guests, still to do', a finished one just by its title.
            return (
              <Button
                key={category}
                role="tab"
                aria-selected={isOpen}
                aria-label={isComplete ? title : `${title}, still to do`}
                size="sm"
                buttonStyle="capsule"
                variant={isOpen ? 'accent' : 'secondary'}
                backgroundColor={isOpen ? 'accent-950' : 'background-tertiary'}
                rightIcon={isComplete ? undefined : 'dot'}
                iconSizeOverride={8}
                iconGapOverride={4}
                // The accent itself would hardly show on the dark tab.
                iconColorOverride={isOpen ? 'accent-400' : 'text-accent'}
                onLayout={handleLayout(category)}
                onPress={() => onTabChange(category)}
              >
                {title}
              </Button>
            );
          })}
        </HorizontalScroll>
        <LinearGradient
          colors={[colors.white, `${colors.white}00`]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
      </View>
    </View>
  );
}

/**
 * The fade is as wide as the tabs' left padding, both presets[2], so it covers no tab until the
 * strip is scrolled. It lies over the strip and must let presses through to the tabs beneath.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: horizontalSpacing.midLarge,
    paddingVertical: presets[2],
    backgroundColor: colors['background-primary'],
  },
  strip: { flex: 1 },
  // Tabs that are scrolled away don't end at the search button's edge.
  fade: { position: 'absolute', top: 0, bottom: 0, left: 0, width: presets[2], pointerEvents: 'none' },
  tabs: { gap: presets[2], paddingLeft: presets[2], paddingRight: horizontalSpacing.midLarge },
});
