/*
 * Checks how catalogue and records become sections, and how edits are laid over them. Small
 * builders make the input, and most checks compare titles or a few fields, as order, record ids
 * and doubles are what matters. No screen or server takes part.
 */
import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';
import { ADDITIONAL_AMENITY_ID, createCustomAmenity, isCustomAmenity } from './AmenityItem';
import { type AmenitySection, organizeByCategory, processAmenities, updateSections } from './amenitySections';

const custom = { id: ADDITIONAL_AMENITY_ID, name: 'Additional backyard', category: 'Additional space' };
const sauna = { id: '1', name: 'Sauna', category: 'Water' };
/**
 * A catalogue amenity whose category is the additional one in other letters. It has to join that
 * section without counting as custom.
 */
const shed = { id: '2', name: 'Shed', category: 'additional SPACE' };
const grill = { id: '3', name: 'Grill', category: 'Food' };
const slide = { id: '4', name: 'Slide', category: 'water' };

/**
 * The cast allows a record with just some of its fields. It has no main_category, so the category
 * of its kind applies.
 */
const record = (id: string, amenity: typeof custom, title = amenity.name) =>
  ({ id, amenity, title, enable: true, price_amount: 5, price_type: 'PerGuest' }) as PremiumAmenitiesFragment;

const titlesOf = (sections: readonly AmenitySection[]) =>
  sections.map(({ title, data }) => [title, ...data.map((item) => item.title)]);

const buildSections = (...sources: Parameters<typeof processAmenities>) =>
  organizeByCategory(processAmenities(...sources));

const build = () =>
  buildSections(
    [record('10', custom, 'Petting zoo'), record('11', custom, 'Lemonade'), record('12', sauna)],
    [sauna, custom, shed, grill, slide],
  );

test('each amenity is listed once, and the host’s own stand last', () => {
  // Slide's "water" joins the section that Sauna opened as "Water". Shed precedes the host's own
  // because catalogue amenities are processed first, and the custom kind itself gets no row.
  expect(titlesOf(build())).toEqual([
    ['Water', 'Sauna', 'Slide'],
    ['Food', 'Grill'],
    ['Additional Space', 'Shed', 'Petting zoo', 'Lemonade'],
  ]);
  expect(titlesOf(buildSections([], []))).toEqual([['Additional Space']]);
  // Grill's kind is not in this catalogue, so its record lands among the additional ones in spite
  // of its category, Food.
  expect(titlesOf(buildSections([record('13', grill)], []))).toEqual([['Additional Space', 'Grill']]);
});

test('a host can name their own amenity, also where ids come as numbers', () => {
  // Were ids compared without conversion, the number 1 would not match "1", and Sauna would be
  // listed twice.
  const numbered = (kind: typeof custom) => ({ ...kind, id: Number(kind.id) as unknown as string });
  const records = [record('10', numbered(custom), 'Petting zoo'), record('12', numbered(sauna))];
  const items = processAmenities(records, [sauna, numbered(custom)]);
  expect(items.map((item) => [item.title, isCustomAmenity(item)])).toEqual([
    ['Sauna', false],
    ['Petting zoo', true],
  ]);
});

test('an edit is laid over what the listing has by then, and ends with what was taken away', () => {
  const kinds = [grill, slide];
  // Grill as the host found it: no record, switched off, price 0.
  const [before] = processAmenities([], kinds);
  if (!before) throw new Error('There is no grill.');
  const after = { ...before, enable: true, price_amount: 7 };
  const by = (records: PremiumAmenitiesFragment[]) =>
    updateSections(buildSections(records, kinds), { before, after }).flatMap(({ data }) => data);
  // Grill got record 13 in the meantime. The edit keeps that id and brings its own price of 7,
  // while Slide stays at 5.
  expect(by([record('13', grill), record('14', slide)])).toMatchObject([
    { title: 'Grill', id: '13', price_amount: 7 },
    { title: 'Slide', id: '14', price_amount: 5 },
  ]);

  // Not even another one of that name is touched.
  const ponies = { ...after, tempId: 'record-15', id: '15', amenity_id: custom.id, title: 'Pony rides' };
  const left = buildSections([record('16', custom, 'Pony rides')], kinds);
  // Record 15 is gone, and switching it off adds nothing. Record 16 has the same name but another
  // id, so it is left alone.
  expect(updateSections(left, { before: ponies, after: { ...ponies, enable: false } })).toEqual(left);

  // But who switches it on again wants it back.
  const off = { ...ponies, enable: false };
  // The old id is dropped, since that record no longer exists and the amenity has to be created
  // anew.
  expect(updateSections(buildSections([], kinds), { before: off, after: ponies }).at(-1)?.data).toMatchObject(
    [{ title: 'Pony rides', id: undefined, enable: true }],
  );
});

test('an edit changes its own amenity alone, and a name that is there already adds none', () => {
  const rows = (sections: AmenitySection[]) => sections.at(-1)?.data ?? [];
  // Skips Shed, which comes first in the last section.
  const [, zoo] = rows(build());
  if (!zoo) throw new Error('There is no petting zoo.');
  const renamed = updateSections(build(), { before: zoo, after: { ...zoo, title: 'Pony rides' } });
  expect(rows(renamed).map(({ id, title }) => [id, title])).toEqual([
    [undefined, 'Shed'],
    ['10', 'Pony rides'],
    ['11', 'Lemonade'],
  ]);

  // Every call makes a new tempId, so a later offer can meet an earlier one by name alone.
  const offer = (title: string, enable = true) => {
    const before = createCustomAmenity();
    return { before, after: { ...before, title, enable, price_amount: 7 } };
  };
  const added = updateSections(renamed, offer('Balloons'));
  const removed = updateSections(added, offer('Balloons', false));
  // "balloons " finds the switched-off Balloons despite case and space, and switches it on again.
  // "LEMONADE" takes over record 11 together with its place in the list.
  const again = updateSections(updateSections(removed, offer('balloons ')), offer('LEMONADE'));
  expect(rows(again).slice(2)).toMatchObject([
    { id: '11', title: 'LEMONADE', price_amount: 7 },
    { id: undefined, title: 'balloons ', enable: true },
  ]);
});
