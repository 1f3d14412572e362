import type { PricingScheme } from '@/core/enums/listing';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { returnToPricingMenu } from '@/domain/listing-editors/returnToPricingMenu';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { describeSavedPrices } from '@/screens/App/host/pricing/describeSavedPrices';
import type { PriceEditorProps } from './PriceRoutes';

type Options = Pick<PriceEditorProps, 'listingId' | 'onDone'> & {
  /** The listing's own, once they are saved. */
  scheme: PricingScheme;
  send(): Promise<Parameters<typeof tellRefusal>[0]>;
  /** Called once the prices are saved. */
  track(): void;
};

/** Saves the prices of one scheme, and returns to where the editor was opened. */
export function usePriceSave({ listingId, onDone, scheme, send, track }: Options) {
  async function save() {
    if (tellRefusal(await send())) return false;
    showToast({ type: ToastTypes.API_SUCCESS, ...describeSavedPrices(scheme) });
    track();
    return true;
  }

  return useEditorSave({ listingId, save, leave: onDone ?? (() => returnToPricingMenu(listingId)) });
}
