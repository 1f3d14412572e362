/*
 * Shows the photo guide in a tall bottom sheet with three tabs and a button in the footer. The
 * active tab decides the content, the button's label and what the button does: it leads from the
 * tips to the shot list, on to the examples, and then to adding photos. Pressing a tab and
 * pressing the button both go through open, which also scrolls the row of tabs. The state lives in
 * the sheet's component rather than in the tabs, because only the active tab is mounted.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Button, Icon, type IconName, photoGuide, presets, Touchable, Typography } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { ExemplaryHostsForOnboardingQuery } from '@/core/graphql/generated';
import { GuideItem } from './GuideItem';
import { ADVANCED_SHOTS, RECOMMENDED_SHOTS, TIPS } from './guideItems';
import { HostExampleCard } from './HostExampleCard';
import { TabPill } from './TabPill';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  /**
   * Called by the cross and also passed as onDismiss, so it should tolerate a call for a sheet
   * that is already closed.
   */
  closeBottomSheet(): void;
  /** Also closes the sheet. */
  onAddPhotos(): void;
  /**
   * May be undefined, in which case the examples tab shows its message for an empty list.
   */
  hostData?: ExemplaryHostsForOnboardingQuery;
};

type TabKey = 'tips' | 'shotlist' | 'examples';

/**
 * The order here is the order on screen. STEPS holds the order in which the button goes through
 * the tabs, so a new tab has to be added to both.
 */
const TABS: readonly { key: TabKey; label: string; icon: IconName }[] = [
  { key: 'tips', label: 'Tips', icon: 'sparkle' },
  { key: 'shotlist', label: 'Shot list', icon: 'clipboard-text' },
  { key: 'examples', label: 'Examples', icon: 'images' },
];

/**
 * A step without next is the last one, and there the footer button calls onAddPhotos instead of
 * opening a tab. The Record type makes the compiler ask for an entry for each tab.
 */
const STEPS: Record<TabKey, { label: string; next?: TabKey }> = {
  tips: { label: 'Next - Shot list', next: 'shotlist' },
  shotlist: { label: 'Next — See examples', next: 'examples' },
  examples: { label: 'Add photos' },
};

/**
 * Kept outside the component so that each render passes the same array, rather than a new one that
 * looks like a change of snap points.
 */
const TALL = ['90%'];

/** How to photograph a space. It reopens at the tab where it was left. */
export function PhotoGuideSheet({ forwardRef, closeBottomSheet, onAddPhotos, hostData }: Props) {
  const [activeTab, setActiveTab] = useState<TabKey>('tips');
  // Held here and not in ShotList, which unmounts when another tab opens. The advanced list is
  // therefore still unfolded when the host comes back to it.
  const [isAdvancedOpen, setIsAdvancedOpen] = useState(false);
  const { label, next } = STEPS[activeTab];
  // Null until the row has mounted, hence the optional calls in open.
  const tabRow = useRef<ScrollView>(null);

  // Takes the active tab and the scroll position together, so that a tab opened from the footer
  // comes into view just as a pressed one does. From the shot list, for example, the button calls
  // open('examples') and the row scrolls to its end.
  function open(tab: TabKey) {
    setActiveTab(tab);
    // On a narrow phone, the last tab is partly out of sight.
    if (tab === 'examples') tabRow.current?.scrollToEnd();
    else tabRow.current?.scrollTo({ x: 0 });
  }

  // The header, the tabs and the footer stand outside the scrolling body, so they stay in place
  // while a long tab scrolls.
  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={TALL}
      backdropBehavior="close"
      onDismiss={closeBottomSheet}
      accessibilityLabel="Photo guide"
    >
      <View style={styles.header}>
        <Typography role="heading" variant="title" size="sm">
          Photo guide
        </Typography>
        <SheetCross onPress={closeBottomSheet} style={styles.close} />
      </View>
      <ScrollView
        ref={tabRow}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
        contentContainerStyle={styles.tabRow}
        {...mouseDragProps}
      >
        {TABS.map(({ key, ...tab }) => (
          <TabPill key={key} {...tab} active={key === activeTab} onPress={() => open(key)} />
        ))}
      </ScrollView>

      {/* The key resets the scroll position for each tab. */}
      <BottomSheetScrollView
        key={activeTab}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
      >
        {activeTab === 'tips' && <Tips />}
        {activeTab === 'shotlist' && (
          <ShotList isAdvancedOpen={isAdvancedOpen} onToggle={() => setIsAdvancedOpen(!isAdvancedOpen)} />
        )}
        {activeTab === 'examples' && <Examples hostData={hostData} />}
      </BottomSheetScrollView>

      <View style={styles.footer}>
        <Button fullWidth size="lg" buttonStyle="capsule" onPress={() => (next ? open(next) : onAddPhotos())}>
          {label}
        </Button>
      </View>
    </BottomSheet>
  );
}

/**
 * The titles of the tips are their React keys, so two tips can't share one.
 */
const Tips = () => (
  <>
    <Typography role="heading" variant="title" size="base">
      {photoGuide.tips.title}
    </Typography>
    <Typography color="secondary">{photoGuide.tips.description}</Typography>
    {TIPS.map((item) => (
      <GuideItem key={item.title} {...item} />
    ))}
  </>
);

/**
 * Treats a missing answer, an answer of another type and a null list alike: each becomes an empty
 * list, and the message takes the place of the cards. While the query is still loading, hostData
 * may be undefined, and then the message shows too.
 */
function Examples({ hostData }: Pick<Props, 'hostData'>) {
  const answer = hostData?.exemplaryHostsForOnboarding;
  // The check of __typename also narrows the union, and without it the compiler wouldn't allow
  // reading listings.
  const listings =
    answer?.__typename === 'GetExemplaryHostsForOnboardingResponse' ? (answer.listings ?? []) : [];
  return (
    <>
      <Typography role="heading" variant="title" size="base">
        Get inspired by these Hosts
      </Typography>
      {listings.length === 0 && (
        <Typography color="secondary">
          There are no examples to show right now. The shot list has all you need to begin.
        </Typography>
      )}
      {listings.map((listing, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids, and stay in their order
        <HostExampleCard key={index} data={listing} />
      ))}
    </>
  );
}

type ShotListProps = { isAdvancedOpen: boolean; onToggle(): void };

/**
 * Read once as the module loads, since the texts don't depend on the listing. GuideItem adapts the
 * wording of the items later.
 */
const { title, recommended, advanced } = photoGuide.captureShotList;

/**
 * Controlled by the sheet: it gets the open state and asks for a change through onToggle. The
 * recommended shots are always listed, while the advanced ones, with their description, are
 * mounted only when open.
 */
function ShotList({ isAdvancedOpen, onToggle }: ShotListProps) {
  return (
    <>
      <Typography role="heading" variant="title" size="base">
        {title}
      </Typography>
      <Typography weight="semibold">{recommended.title}</Typography>
      {RECOMMENDED_SHOTS.map((item) => (
        <GuideItem key={item.title} {...item} />
      ))}

      <View style={styles.advanced}>
        <Typography weight="semibold" style={styles.heading}>
          {advanced.title}
        </Typography>
        <Touchable aria-expanded={isAdvancedOpen} onPress={onToggle} style={styles.toggle}>
          <Typography weight="semibold" color="text-accent">
            {isAdvancedOpen ? advanced.hideList : advanced.showList}
          </Typography>
          <Icon name={isAdvancedOpen ? 'caret-up' : 'caret-down'} width={16} color="text-accent" />
        </Touchable>
      </View>
      {isAdvancedOpen && (
        <>
          <Typography size="sm" color="secondary">
            {advanced.description}
          </Typography>
          {ADVANCED_SHOTS.map((item) => (
            <GuideItem key={item.title} {...item} />
          ))}
        </>
      )}
    </>
  );
}

/**
 * A scroll view grows and shrinks to fit its column by default. The tabs turn both off, so that
 * the row keeps the height of its pills and leaves the rest to the body.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: presets[3],
    paddingTop: presets[2],
  },
  close: { margin: presets[2], marginRight: presets[3] },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tabRow: { gap: presets[2], paddingHorizontal: presets[3], paddingVertical: presets[2] },
  body: { gap: presets[3], padding: presets[3], paddingBottom: presets[4] },
  footer: { paddingHorizontal: presets[3], paddingVertical: presets[2] },
  advanced: { flexDirection: 'row', alignItems: 'center', marginTop: presets[2] },
  heading: { flex: 1 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
