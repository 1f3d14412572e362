/** What is told of whoever can come to a booking, or does. */
export type ServiceInfo = { service?: { providerFirstName?: string | null } | null };

export const readFirstName = (info?: ServiceInfo | null) => info?.service?.providerFirstName ?? '';
