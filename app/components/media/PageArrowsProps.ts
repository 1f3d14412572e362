import type { PagerRef } from '@/components/pager/PagerInput';

export type PageArrowsProps = { list: PagerRef; pageWidth: number; page: number; count: number };
