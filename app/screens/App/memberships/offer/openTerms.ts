import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { getTermsUrl } from '@/core/localization/getTermsUrl';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/** A sheet lies over every screen, so it steps aside until the reader is back. */
export function openTerms(sheetRef?: RefObject<SheetHandle | null>) {
  sheetRef?.current?.dismiss();
  RootNavigation.navigate('WebViewComponent', {
    url: getTermsUrl(),
    onBack: () => sheetRef?.current?.present(),
  });
}
