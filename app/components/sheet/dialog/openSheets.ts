import { createDeviceStore } from '@/core/stores/createDeviceStore';

/** The modal sheets that are open, the top one last. */
export const useOpenSheets = createDeviceStore(() => ({ sheets: [] as readonly symbol[] }));
