/*
 * Holds the enumerations of the sibling files against the GraphQL schema that the sandbox loads,
 * matched by exported name and compared as sorted values. A name that the schema lacks is skipped.
 */
import { readdirSync } from 'node:fs';
import { isEnumType } from 'graphql';
import { loadSchema } from '../../../sandbox/engine/loadSchema';

/**
 * The filter drops `enumOf` and this test, since both file names start with "enum".
 */
const enums: Record<string, object> = Object.assign(
  {},
  ...readdirSync(__dirname)
    .filter((file) => !file.startsWith('enum'))
    .map((file) => require(`./${file}`)),
);

// The app knows only one of its values.
const OPEN_ENDED = ['ManageCategory'];

test('an enumeration that the schema has too holds the same values, so that both types fit each other', () => {
  const ours: Record<string, string[]> = {};
  const theirs: Record<string, string[]> = {};
  for (const [name, members] of Object.entries(enums)) {
    const type = loadSchema().getType(name);
    if (!isEnumType(type) || OPEN_ENDED.includes(name)) continue;
    ours[name] = Object.values(members).sort();
    theirs[name] = type
      .getValues()
      .map((value) => value.name)
      .sort();
  }
  // Guards against an empty comparison: if no name matched, two empty records would be equal.
  expect(ours).toHaveProperty('RoleEnum');
  expect(ours).toEqual(theirs);
});
