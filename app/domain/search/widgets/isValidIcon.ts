import { SearchFilterIcons } from '@/components';

/** Whether `LagunexSvg` may draw a filter's or a choice's icon. Otherwise its label stands alone. */
export const isValidIcon = (icon?: string | null): icon is string =>
  typeof icon === 'string' && Object.hasOwn(SearchFilterIcons, icon);
