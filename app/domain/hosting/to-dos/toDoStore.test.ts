/*
 * Checks the order of the to-dos, how they are finished, and what outlasts a restart of the app.
 */
import { restartApp } from '@testing/restartApp';
import { useToDoStore } from './toDoStore';

const toDo = () => useToDoStore.getState();
const listings = (...ids: string[]) => ids.map((id) => ({ id, title: `Pool ${id}`, status: 1 }));
const checklist = (listingId: string, hasStickers = false) => ({
  listingId,
  listingTitle: '',
  hasStickers,
  items: [],
});

async function restart() {
  const restarted: typeof import('./toDoStore') = restartApp(() => require('./toDoStore'));
  await restarted.toDoStoreRestored;
  return restarted.useToDoStore;
}

test('a checklist is replaced in its place, and an unknown one is not added', () => {
  toDo().setChecklist([checklist('1'), checklist('2'), checklist('3')]);

  toDo().updateSingleCheckList(checklist('2', true));
  toDo().updateSingleCheckList(checklist('4'));
  // Nothing was asked for, so this takes out checklist 1. What is left shows that 2 was replaced
  // in its place and 4 was ignored.
  toDo().completeChecklist();

  expect(toDo().checklist).toEqual([checklist('2', true), checklist('3')]);
});

test('the checklist that the host has asked for comes first, until it is done', () => {
  toDo().askForChecklist('2');
  toDo().setChecklist([checklist('1'), checklist('2'), checklist('3')]);
  expect(toDo().getFirstChecklist()).toEqual(checklist('2'));

  toDo().completeChecklist();
  // Listing 2 is still the one asked for, but its checklist is gone, so the first of the rest
  // follows.
  expect(toDo().getFirstChecklist()).toEqual(checklist('1'));
});

test('a finished listing is remembered once, and stays out of the queue after a restart', async () => {
  toDo().setListings(listings('1', '2'));
  // The second call no longer finds listing 2 in the queue and changes nothing.
  for (const _ of [1, 2]) toDo().boardListing('2');
  expect(toDo()).toMatchObject({ listings: listings('1'), boardedListings: listings('2') });

  const store = await restart();
  store.getState().setListings(listings('1', '2', '3'));

  expect(store.getState().listings).toEqual(listings('1', '3'));
});
