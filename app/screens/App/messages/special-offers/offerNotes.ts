import { createFlowStore } from '@/core/stores/createFlowStore';

/** What a host writes to the guest, until the offer is closed. Its terms can still change meanwhile. */
export const offerNotes = createFlowStore<{ withOffer: string; withWithdrawal: string }>(
  () => ({ withOffer: '', withWithdrawal: '' }),
  () => false,
);
