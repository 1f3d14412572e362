import { createDeviceStore } from '@/core/stores/createDeviceStore';

/** The modal sheets that are open, the top one last. Android keeps a screen reader from what lies behind them. */
export const useOpenSheets = createDeviceStore(() => ({ sheets: [] as readonly symbol[] }));
