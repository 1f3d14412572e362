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

const { title, sidebarItems } = hostingGuideSidebar.sidebar;

type Props = {
  page: HostingGuideLabel;
  onChangePage(page: HostingGuideLabel): void;
  readPages: readonly HostingGuideLabel[];
  onClose(): void;
};

/** The guide's name, and a pill for each of its pages. */
export function HostingGuideMobileHeader({ page, onChangePage, readPages, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  const { strip, handleLayout } = useTabStrip(page);

  return (
    <View style={[styles.header, { paddingTop: top + presets[4] }]}>
      <View style={styles.titleRow}>
        <View aria-hidden>
          <GuidePicture width={MARK} height={MARK} />
        </View>
        <Typography role="heading" variant="title" size="sm" weight="extrabold" style={styles.title}>
          {title}
        </Typography>
        <IconButton icon="x" variant="tertiary" accessibilityLabel="Close hosting guide" onPress={onClose} />
      </View>
      <HorizontalScroll ref={strip} role="tablist" {...mouseDragProps} contentContainerStyle={styles.pills}>
        {sidebarItems.map((item) => {
          const isOpen = item.title === page;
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
              rightIcon={readPages.includes(item.title) ? 'check-thin' : undefined}
              onLayout={handleLayout(item.title)}
              onPress={() => onChangePage(item.title)}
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
