import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListingFooter, type ListingFooterProps } from '@/screens/App/listing/footer/ListingFooter';

type Props = BottomSheetFooterProps & { footer: ListingFooterProps; onRequestClose(): void };

/** The page's footer at the foot of the passes' sheet, for a guest who books without one. */
export function PoolPassBrowseSheetFooter({ footer, onRequestClose, ...sheet }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetFooter {...sheet} bottomInset={bottom}>
      <ListingFooter
        {...footer}
        poolPassBrowseSheetOpen
        onRequestClosePoolPassBrowseSheet={onRequestClose}
        omitOuterSafeAreaPadding
      />
    </BottomSheetFooter>
  );
}
