import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

export const sheets: Exhibit[] = [];
