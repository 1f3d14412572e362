import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { TERMS_CONDITIONS } from '@/core/constants';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/** A sheet lies over every screen, so it steps aside until the reader is back. */
export function openTerms(sheetRef?: RefObject<SheetHandle | null>) {
  sheetRef?.current?.dismiss();
  RootNavigation.navigate('WebViewComponent', {
    url: TERMS_CONDITIONS,
    onBack: () => sheetRef?.current?.present(),
  });
}
