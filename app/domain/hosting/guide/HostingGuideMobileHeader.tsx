/*
 * Draws the head of the guide: a title row with the close button, and under it a strip of pills
 * that scrolls sideways. The open page and the read marks come in as props, and a press on a pill
 * only calls setScreen, so the parent decides what is shown. A page's title is its identity
 * throughout: it is the pill's key and label, and the name under which its read mark is found.
 */
import {
  Button,
  colors,
  HorizontalScroll,
  type HostingGuideLabel,
  hostingGuideSidebar,
  IconButton,
  presets,
  Typography,
} from 'korvane';
import GuidePicture from 'korvane/assets/pro-tab/lagunex-guide-blue.svg';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { useTabStrip } from '@/components/list/useTabStrip';
import { type HasSeenScreen, HOSTING_GUIDE_SIDEBAR_ITEMS } from './hostingGuideScreens';

type Props = {
  /**
   * Has to be one of the sidebar titles; with any other, no pill shows as open.
   */
  screen: HostingGuideLabel;
  /**
   * Pages can be opened in any order, whether or not the ones before were read.
   */
  setScreen(screen: HostingGuideLabel): void;
  hasSeenScreen: HasSeenScreen;
  onClose(): void;
};

/** The guide's name, and a pill for each of its pages. */
export function HostingGuideMobileHeader({ screen, setScreen, hasSeenScreen, onClose }: Props) {
  // Added to the padding rather than replacing it, so a device with an inset of 0 still has
  // presets[4] above the title.
  const { top } = useSafeAreaInsets();
  // The pills report their layout under their titles, the same values as the open screen passed
  // here.
  const { strip, handleLayout } = useTabStrip(screen);

  return (
    <View style={[styles.header, { paddingTop: top + presets[4] }]}>
      <View style={styles.titleRow}>
        <View aria-hidden>
          <GuidePicture width={MARK} height={MARK} />
        </View>
        <Typography role="heading" variant="title" size="sm" weight="extrabold" style={styles.title}>
          {hostingGuideSidebar.sidebar.title}
        </Typography>
        <IconButton icon="x" variant="tertiary" accessibilityLabel="Close hosting guide" onPress={onClose} />
      </View>
      <HorizontalScroll ref={strip} role="tablist" {...mouseDragProps} contentContainerStyle={styles.pills}>
        {HOSTING_GUIDE_SIDEBAR_ITEMS.map((item) => {
          // Independent of the tick: a page that was read to its end keeps its tick while it is
          // open.
          const isOpen = item.title === screen;
          return (
            <Button
              key={item.title}
              role="tab"
              aria-selected={isOpen}
              size="sm"
              buttonStyle="capsule"
              variant={isOpen ? 'accent' : 'outline'}
              backgroundColor={isOpen ? undefined : 'background-elevated'}
              leftIcon={isOpen ? item.selectedIconName : item.iconName}
              rightIcon={hasSeenScreen[item.title] ? 'check-thin' : undefined}
              onLayout={handleLayout(item.title)}
              onPress={() => setScreen(item.title)}
            >
              {item.title}
            </Button>
          );
        })}
      </HorizontalScroll>
    </View>
  );
}

const MARK = 36;

const styles = StyleSheet.create({
  header: { gap: presets[3], paddingBottom: presets[3], backgroundColor: colors['accent-100'] },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: presets[4] },
  title: { flex: 1 },
  pills: { gap: presets[2], paddingHorizontal: presets[4] },
});
