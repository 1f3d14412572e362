import { marketing } from './marketing';

export const proTabMarketing = { marketing };
