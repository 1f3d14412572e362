/*
 * Writes a small project to a temporary folder and checks which of its files listPhoneFiles
 * returns. The table holds both the project and the expected answer.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { listPhoneFiles } from './phoneFiles';

/**
 * The door has two twins. Both import hinge.ts, so it stays, while script.ts and panel.ts are
 * reached from the browser's twin alone and drop out. routes.ts is reached from there too, but
 * index.ts brings it back.
 */
const FILES: [file: string, isChecked: boolean, source?: string][] = [
  ['index.ts', true, "import { open } from '@/platform/door'; import './app/routes';"],
  ['app/routes.ts', true, "const routes = { Pool: () => require('@/screens/Pool').Pool };"],
  ['app/screens/Pool.tsx', true],
  ['app/screens/Pool.test.tsx', false],
  ['app/domain/notUsedYet.ts', true],
  ['app/platform/door/index.android.ts', true, "import { hinge } from './hinge';"],
  ['app/platform/door/index.ts', false, "import './hinge'; import('./script');"],
  ['app/platform/door/hinge.ts', true],
  ['app/platform/door/script.ts', false, "import '@/routes'; export { panel } from './panel';"],
  ['app/platform/door/panel.ts', false],
];

test('every file is checked for the phone, but tests and what only the browser reaches', () => {
  const project = mkdtempSync(path.join(tmpdir(), 'lagunex-files-'));
  for (const [file, , source = ''] of FILES) {
    mkdirSync(path.dirname(path.join(project, file)), { recursive: true });
    writeFileSync(path.join(project, file), source);
  }
  const listed = listPhoneFiles(project);
  rmSync(project, { recursive: true });

  // Sorted because the list comes back sorted, whereas the table follows the imports.
  const checked = FILES.filter(([, isChecked]) => isChecked).map(([file]) => path.join(project, file));
  expect(listed).toEqual(checked.sort());
});
