import type { Page } from 'playwright-core';
import type { RootRoutes } from '@/core/navigation/routes';
import { openDebugMenu } from './openDebugMenu';
import { findExhibit } from './openGallery';
import { press, see, seeNo } from './see';

/** Opens an editor for the first of the host's listings, by the gallery's shelf of editors. */
export async function openEditor(page: Page, route: keyof RootRoutes) {
  await openDebugMenu(page);
  await press(page, 'Gallery');
  await see(page, 'Foundations');
  await seeNo(page, 'Active Region');
  const editors = await findExhibit(page, 'Listing editors');
  await editors.getByRole('button', { name: route, exact: true }).click();
}
