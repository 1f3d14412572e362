import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

const KEYS = { checkoutId: 'checkout-id', role: 'role', address: 'address' };

// None of these values is worth failing a booking for, so nothing here rejects.
const read = async (key: string) => (await storage.getItem(key).catch(() => null)) ?? undefined;
const write = (key: string, value?: string | null) =>
  (value ? storage.setItem(key, value) : storage.removeItem(key)).catch(() => {});

/** Ties the analytics events of one checkout together. Absent before the first one starts. */
export const getCheckoutId = () => read(KEYS.checkoutId);
/** Starts a new checkout. */
export const setCheckoutId = () => write(KEYS.checkoutId, device.randomUuid());

export const getRole = () => read(KEYS.role);
export const setRole = (role: string) => write(KEYS.role, role);

/** The address found for the device's position. */
export const setAddress = (address?: string | null) => write(KEYS.address, address);

export const forgetStoredValues = () => Promise.all(Object.values(KEYS).map((key) => write(key, null)));
