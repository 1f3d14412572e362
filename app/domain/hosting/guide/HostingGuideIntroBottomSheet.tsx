import { HostingGuideIntro, hostingGuideIntro } from 'korvane';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';

type Props = {
  onReadGuide(): void;
  /** The sheet has gone. */
  onDismiss(): void;
};

/** Leads a host whose listing has just gone live to the guide. It opens as soon as it is mounted. */
export function HostingGuideIntroBottomSheet({ onReadGuide, onDismiss }: Props) {
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  const close = () => sheet.current?.dismiss();

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel={hostingGuideIntro.introTitle}
      onDismiss={onDismiss}
    >
      <View style={{ paddingBottom: bottom }}>
        <HostingGuideIntro
          onReadGuide={() => {
            close();
            onReadGuide();
          }}
          onDoLater={close}
        />
      </View>
    </CustomSheet>
  );
}
