import QRCode from 'react-native-qrcode-svg';
import { ModalView } from '@/components';

export type ReferralQrShareModalProps = {
  visible: boolean;
  /** What the code leads to. */
  shareUrl: string;
  onClose(): void;
};

/** The user's link as a code, for a friend who stands beside them. */
export function ReferralQrShareModal({ visible, shareUrl, onClose }: ReferralQrShareModalProps) {
  if (!shareUrl.trim()) return null;
  return (
    <ModalView isVisible={visible} onBackdropPress={onClose} animation="slideUp" backdropLabel="Close">
      <QRCode value={shareUrl} size={156} />
    </ModalView>
  );
}
