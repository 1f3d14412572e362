/*
 * Lets the guide for new hosts be read in a sheet, in its mobile and desktop variants, and shows
 * the card that invites to it. Guide owns the open page's index and the list of pages read to the
 * end; tabs and the page's next and back buttons all change that index, and an effect then scrolls
 * the tab row after it. The order of sidebarItems ties everything together, because an index into
 * it picks the tab, its measured offset and the page drawn. The actions offered inside a page only
 * show a toast with their own name.
 */
import {
  Button,
  colors,
  HorizontalScroll,
  HostingGuideIntro,
  HostingGuidePage,
  type HostingGuidePageProps,
  hostingGuideSidebar,
  presets,
} from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { ToastTypes } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { showToast } from '@/core/toast/showToast';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';

/**
 * Returns a handler instead of showing the toast at once, so the message waits for a press.
 * ACTIONS calls it while the module loads, so this const has to stand above it.
 */
const say = (text1: string) => () => showToast({ type: ToastTypes.INFO, text1 });

/** Three of the guide's actions are missing, so it hides their buttons, as it does in the app. */
const ACTIONS = {
  onInstantBookPress: say('onInstantBookPress'),
  onTryAutomatedResponses: say('onTryAutomatedResponses'),
  onLagunexStoreFromTip: say('onLagunexStoreFromTip'),
  onVisitLagunexShop: say('onVisitLagunexShop'),
  onManageGuestCount: say('onManageGuestCount'),
  onViewRestroomDetails: say('onViewRestroomDetails'),
  onViewGuestSettingsKids: say('onViewGuestSettingsKids'),
  onViewGuestSettingsPets: say('onViewGuestSettingsPets'),
  onViewAvailabilitySettings: say('onViewAvailabilitySettings'),
  onViewParkingDetails: say('onViewParkingDetails'),
  onViewAccessInstructions: say('onViewAccessInstructions'),
  onGoToPricing: say('onGoToPricing'),
  onBrowseLocalPools: say('onBrowseLocalPools'),
  onAskVexta: say('onAskVexta'),
  onSetAdvancedPricing: say('onSetAdvancedPricing'),
  onManageCalendar: say('onManageCalendar'),
  onTryInstantBook: say('onTryInstantBook'),
  onManageNotifications: say('onManageNotifications'),
  onViewProfile: say('onViewProfile'),
  onViewPhotos: say('onViewPhotos'),
  onAddVideo: say('onAddVideo'),
  onViewPhotoGuide: say('onViewPhotoGuide'),
  onPromoteListing: say('onPromoteListing'),
  onPremiumAddOns: say('onPremiumAddOns'),
  onGoToProTab: say('onGoToProTab'),
};

export const hostingGuide: Exhibit[] = [
  {
    name: 'HostingGuidePage',
    use: 'The guide for new hosts, a page at a time. Pages, their order and where they lead are the caller’s.',
    Demo: () => (
      <Specimen row caption="variant mobile, desktop">
        <GuideSheet label="Read the guide" variant="mobile" />
        <GuideSheet label="Wide" variant="desktop" />
      </Specimen>
    ),
  },
  {
    name: 'HostingGuideIntro',
    use: 'Invites a new host to the guide, now or later.',
    Demo: () => <HostingGuideIntro onReadGuide={say('onReadGuide')} onDoLater={say('onDoLater')} />,
  },
];

/**
 * The variant's type is taken from the page's own props, so a change to the variants there reaches
 * these components through the compiler.
 */
type GuideProps = Pick<HostingGuidePageProps, 'variant'> & { close(): void };

/**
 * The ref that WithSheet hands out goes both to CustomSheet, which attaches to it, and into close,
 * so Guide can dismiss its sheet without knowing about refs.
 */
function GuideSheet({ label, variant }: { label: string; variant: GuideProps['variant'] }) {
  return (
    <WithSheet label={label}>
      {(sheet) => (
        <CustomSheet sheetRef={sheet} fullHeight accessibilityLabel={hostingGuideSidebar.sidebar.title}>
          <Guide variant={variant} close={() => sheet.current?.dismiss()} />
        </CustomSheet>
      )}
    </WithSheet>
  );
}

const { sidebarItems } = hostingGuideSidebar.sidebar;

function Guide({ variant, close }: GuideProps) {
  const [index, setIndex] = useState(0);
  // Holds indexes of pages, not titles. A page whose end is reached twice may be listed twice,
  // which does no harm, as the tabs only ask whether their index is included.
  const [read, setRead] = useState<number[]>([]);
  const tabs = useRef<ScrollView>(null);
  // A ref and not state: tabs report their offsets during layout, and storing them must not cause
  // another render.
  const tabOffsets = useRef<number[]>([]);
  useEffect(() => {
    // Brings the open tab near the left edge, with a little of the row before it still in view. A
    // tab that has not been measured yet counts as offset 0. The effect depends on the index
    // alone, so a later layout does not move a row that the reader has scrolled.
    tabs.current?.scrollTo({ x: (tabOffsets.current[index] ?? 0) - presets[6] });
  }, [index]);

  const move = (step: number) => {
    const next = index + step;
    // The in operator asks whether the array has that index, which covers both ends with one test.
    // Back on the first page gives -1 and next on the last gives the array's length; neither is an
    // index, so the sheet closes.
    if (next in sidebarItems) setIndex(next);
    else close();
  };

  return (
    <View style={styles.guide}>
      <HorizontalScroll ref={tabs} role="tablist" style={styles.tabs} contentContainerStyle={styles.tabRow}>
        {sidebarItems.map(({ title, iconName, selectedIconName }, item) => {
          const isOpen = item === index;
          return (
            <Button
              key={title}
              role="tab"
              aria-selected={isOpen}
              size="xs"
              buttonStyle="capsule"
              variant={isOpen ? 'primary' : 'secondary'}
              leftIcon={isOpen ? selectedIconName : iconName}
              rightIcon={read.includes(item) ? 'check' : undefined}
              onLayout={({ nativeEvent }) => {
                // The x is relative to the row's content, which is the same origin that scrollTo
                // counts from, so it needs no conversion.
                tabOffsets.current[item] = nativeEvent.layout.x;
              }}
              onPress={() => setIndex(item)}
            >
              {title}
            </Button>
          );
        })}
      </HorizontalScroll>
      <HostingGuidePage
        {...ACTIONS}
        variant={variant}
        pageVariant={sidebarItems[index]?.pageVariant ?? 'welcome'}
        onNext={() => move(1)}
        onBack={() => move(-1)}
        onReachedPageEnd={() => setRead([...read, index])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { flex: 1 },
  tabs: { borderBottomWidth: 1, borderColor: colors['border-secondary'] },
  tabRow: { gap: presets[2], paddingHorizontal: presets[3], paddingBottom: 12 },
});
