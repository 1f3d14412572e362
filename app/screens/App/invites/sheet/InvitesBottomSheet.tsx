import type { Ref } from 'react';
import { View } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { useInvitesProvider } from '../InvitesContext';

type Props = { ref?: Ref<SheetHandle> };

/** Sends an invitation: as a text message with a picture, or as a link to any app. */
export function InvitesBottomSheet({ ref = null }: Props) {
  useInvitesProvider();
  return (
    <BottomSheet isModal forwardRef={ref}>
      <View />
    </BottomSheet>
  );
}
