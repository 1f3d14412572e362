import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderWithAvatar, horizontalSpacing, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import type { OfferParams } from './OfferRoutes';

type Props = {
  guest: OfferParams['otherParticipant'];
  title: string;
  leftType?: 'left' | 'close';
  onLeftPress?(): void;
  /** Nothing can be pressed meanwhile. */
  loading?: boolean;
  footer: ReactNode;
  children: ReactNode;
};

/** A step of the offer, under the face of the guest that it is for. */
export const OfferFrame = ({ guest, title, footer, children, ...frame }: Props) => (
  <ScreenLayout {...frame} loadingTransparent footer={<LinedFooter>{footer}</LinedFooter>}>
    <HeaderWithAvatar title={title} userImage={guest?.imageUrl} />
    <View style={styles.body}>{children}</View>
  </ScreenLayout>
);

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});
