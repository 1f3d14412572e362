/*
 * Draws a link that reports the press and opens the sheet it carries with it.
 */
import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PriceLink } from '@/domain/price-breakdown/PriceLink';
import { KlarnaInfo } from './KlarnaInfo';
import type { klarnaReport } from './klarnaReport';

type Props = { text: string; report: ReturnType<typeof klarnaReport> };

export function KlarnaInfoLink({ text, report }: Props) {
  // Null until the sheet has mounted, hence the optional call below.
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <PriceLink
        text={text}
        accessibilityLabel={`${text} about Klarna`}
        weight="semibold"
        onPress={() => {
          // Without an analytics client the event is skipped, and the sheet still opens.
          SegmentService.client?.userPressedKlarnaMoreInfo(report);
          sheet.current?.present();
        }}
        style={{ alignSelf: 'flex-start' }}
      />
      <KlarnaInfo sheetRef={sheet} />
    </>
  );
}
