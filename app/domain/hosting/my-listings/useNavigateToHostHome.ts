import { openHostHome } from '@/core/links/hostTargets';

/** Leads to the first tab of the host's view, in whichever generation it is. */
export const useNavigateToHostHome = () => openHostHome;
