import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { returnToPricingMenu } from '@/domain/listing-editors/returnToPricingMenu';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import type { PriceEditorProps } from './PriceRoutes';

type Options = Pick<PriceEditorProps, 'listingId' | 'onDone'> & {
  send(): Promise<Parameters<typeof tellRefusal>[0]>;
  /** Called once the prices are saved. */
  track(): void;
};

/** Saves the prices of one scheme, and returns to where the editor was opened. */
export function usePriceSave({ listingId, onDone, send, track }: Options) {
  async function save() {
    if (tellRefusal(await send())) return false;
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Prices saved' });
    track();
    return true;
  }

  return useEditorSave({ listingId, save, leave: onDone ?? (() => returnToPricingMenu(listingId)) });
}
