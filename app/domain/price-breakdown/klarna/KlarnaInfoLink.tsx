import { Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { KlarnaInfo } from './KlarnaInfo';
import type { klarnaReport } from './klarnaReport';

type Props = { text: string; report: ReturnType<typeof klarnaReport> };

export function KlarnaInfoLink({ text, report }: Props) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Touchable
        drawnHeight={LINK_HEIGHT}
        aria-label={`${text} about Klarna`}
        onPress={() => {
          SegmentService.client?.userPressedKlarnaMoreInfo(report);
          sheet.current?.present();
        }}
        style={styles.link}
      >
        <Text preset="caption" weight="semibold" color="secondary" style={styles.underlined}>
          {text}
        </Text>
      </Touchable>
      <KlarnaInfo sheetRef={sheet} />
    </>
  );
}

const LINK_HEIGHT = 20;

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: LINK_HEIGHT },
  underlined: { textDecorationLine: 'underline' },
});
