/*
 * Creates the app store over a stored snapshot, and checks which value wins for each field and
 * what is written back.
 */
import { restartApp } from '@testing/restartApp';
import { storage } from '@/platform/storage';

test('a switch that the server has set beats the stored one; the rest is restored', async () => {
  await storage.setItem('app-store', JSON.stringify({ appView: 'host', proTab: false, onboardingV2: true }));
  // The store restores when it is created.
  const { appStore, appSnapshot } = restartApp(() => require('./appStore') as typeof import('./appStore'));

  // The setter marks proTab as resolved, so the merge keeps true over the stored false;
  // errorBoundaryActive, absent from the snapshot, becomes false.
  appStore.getState().setProTab(true);
  await appSnapshot.restored;

  const expected = { appView: 'host', proTab: true, onboardingV2: true, errorBoundaryActive: false };
  expect(appStore.getState()).toMatchObject(expected);
  expect(JSON.parse((await storage.getItem('app-store')) ?? '')).toEqual(expected);
});
