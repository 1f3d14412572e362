import { fans } from './fans';

export const proTabFans = { fans };
