/*
 * Presents the calendar link in a bottom sheet and copies it on a press. One flag, isCopied,
 * drives the text, the label, the icon, the colours and the announcement, so they change together.
 * The parent opens the sheet through the ref that it passes in, and the close button dismisses it
 * through the same ref.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAnnouncement } from '@/components/useAnnouncement';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { EditorSheetHeader } from '@/domain/listing-editors/EditorSheetHeader';
import { clipboard } from '@/platform/clipboard';

type Props = { sheetRef: RefObject<SheetHandle | null>; link: string; listingId: number };

const COPIED = 'Link copied!';

/** Lets the host copy the URL at which other calendars can read the listing's bookings. */
export function SyncSheet({ sheetRef, link, listingId }: Props) {
  const [isCopied, setIsCopied] = useState(false);
  // The flag starts as false, so nothing is announced until a copy has succeeded.
  useAnnouncement(isCopied ? COPIED : undefined);

  // Catches a failed copy itself, which is why the press handler can drop the promise with void.
  async function copy() {
    try {
      await clipboard.copy(link);
    } catch (error) {
      Logger.error(error);
      showError('Could not copy the link');
      // Leaves early, so that a failed copy is neither confirmed on screen nor reported as a copy.
      return;
    }
    setIsCopied(true);
    // Only the host name is reported, as the whole URL gives access to the bookings.
    const calendarURL = link.match(/^[\w+-]+:\/\/[^/?#]+/)?.[0];
    // The match keeps the scheme and what follows it up to the first slash, question mark or hash,
    // so the path and query stay out of the event. A link without a scheme is reported as
    // undefined.
    SegmentService.client?.hostPressedExportCalendarCopyLink({ calendarURL, listingId });
  }

  function close() {
    // Without this reset the sheet would still show the confirmation, instead of the link, when it
    // is opened again.
    setIsCopied(false);
    sheetRef.current?.dismiss();
  }

  const ink = colors[isCopied ? 'text-accent' : 'text-primary'];
  return (
    <BottomSheet
      isModal
      forwardRef={sheetRef}
      backdropBehavior="close"
      accessibilityLabel="Sync to your calendars"
    >
      <EditorSheetHeader title="Sync to your calendars" onClose={close} />
      <View style={styles.body}>
        <Text color="secondary">
          Tap to copy this link and paste into other iCal applications, such as Google and Apple Calendar.
        </Text>
        <Touchable
          aria-label={isCopied ? COPIED : `Copy the link ${link}`}
          onPress={() => void copy()}
          style={[styles.box, isCopied && styles.copied]}
        >
          <Text numberOfLines={1} weight={isCopied ? 'bold' : 'medium'} style={[styles.link, { color: ink }]}>
            {isCopied ? COPIED : link}
          </Text>
          <LagunexSvg icon={isCopied ? 'Check' : 'Link'} width={20} height={20} color={ink} />
        </Touchable>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  box: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  copied: { borderColor: colors['accent-100'], backgroundColor: colors['accent-50'] },
  link: { flex: 1 },
});
