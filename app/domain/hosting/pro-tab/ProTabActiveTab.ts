import { ProDefaultTab } from '@/core/enums/marketing';

/** The tabs inside the host's pro tab. */
export const ProTabActiveTab = { Fans: 'fans', Marketing: 'marketing' } as const;
export type ProTabActiveTab = (typeof ProTabActiveTab)[keyof typeof ProTabActiveTab];

/** Until the server has said where the pro tab starts. */
export const PRO_TAB_PLACEHOLDER_DATA = { default: ProDefaultTab.Pro };
