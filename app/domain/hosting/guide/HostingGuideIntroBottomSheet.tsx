import { HostingGuideIntro, type HostingGuideIntroProps, hostingGuideIntro } from 'korvane';
import type { Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';

type Props = HostingGuideIntroProps & { sheetRef: Ref<SheetHandle> };

/** Leads a host whose listing has just gone live to the guide. */
export function HostingGuideIntroBottomSheet({ sheetRef, ...intro }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <CustomSheet
      sheetRef={sheetRef}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel={hostingGuideIntro.introTitle}
    >
      <View style={{ paddingBottom: bottom }}>
        <HostingGuideIntro {...intro} />
      </View>
    </CustomSheet>
  );
}
