import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle, Text } from '@/components';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import InviteSent from './invite-sent.svg';

type Props = { forwardRef: Ref<SheetHandle>; closeBottomSheet(): void };

/** Tells that friends have been invited to a booking. */
export const InviteSuccessSheet = ({ forwardRef, closeBottomSheet }: Props) => (
  <BottomSheet
    isModal
    fixFontScaling
    forwardRef={forwardRef}
    snapPoints={['70%']}
    backdropBehavior="close"
    accessibilityLabel="Invite sent!"
    onDismiss={closeBottomSheet}
  >
    <SheetCross onPress={closeBottomSheet} style={styles.close} />
    <View style={styles.body}>
      <InviteSent aria-hidden width={280} height={210} />
      <View style={styles.words}>
        <Text role="heading" preset="h3" weight="bold" text="Invite sent!" />
        <Text preset="h5" style={styles.centred}>
          We sent all of the information your friends need to join your reservation
        </Text>
      </View>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  close: { margin: presets[3] },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingHorizontal: presets[3],
  },
  words: { alignItems: 'center', gap: presets[2] },
  centred: { maxWidth: 300, textAlign: 'center' },
});
