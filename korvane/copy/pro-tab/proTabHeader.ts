import { header } from './header';

export const proTabHeader = { header };
