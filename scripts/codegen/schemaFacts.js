// Codegen plug-in: what the client knows of the schema while it runs.
const {
  getNamedType,
  isListType,
  isNonNullType,
  isObjectType,
  isUnionType,
  TypeInfo,
  visit,
  visitWithTypeInfo,
} = require('graphql');

const LISTING = 'PoolPrivate';

const write = (value) => JSON.stringify(value, null, 2);

// Gathers what all documents select before deriving anything, then returns the text of a
// TypeScript module. The lists are sorted, so the order of the documents does not change them.
exports.plugin = (schema, documents) => {
  /** By type, by the name in the answer: the field's type. */
  const selected = new Map();
  /** By the name in the answer. */
  const uses = new Map();
  const typesOfFragments = new Set();

  for (const { document } of documents) {
    const info = new TypeInfo(schema);
    const note = (node) => {
      const parent = info.getParentType();
      const field = info.getFieldDef();
      // `emptyRecord` writes `__typename` itself, so it is not noted as a field.
      if (!parent || !field || field.name === '__typename') return;
      // An alias wins, because the answer carries the field under that name.
      const name = (node.alias ?? node.name).value;
      if (!selected.has(parent.name)) selected.set(parent.name, new Map());
      selected.get(parent.name).set(name, field.type);
      if (!uses.has(name)) uses.set(name, []);
      uses.get(name).push({ type: field.type, where: `${parent.name}.${field.name}` });
    };
    const noteType = ({ typeCondition }) => void typesOfFragments.add(typeCondition.name.value);
    const notes = { Field: note, InlineFragment: noteType, FragmentDefinition: noteType };
    visit(document, visitWithTypeInfo(info, notes));
  }

  // `[Photo!]!` counts, `[Photo!]` does not, since the whole list may be null.
  const isPromisedList = ({ type }) => isNonNullType(type) && isListType(type.ofType);
  const listNames = [...uses].filter(([, found]) => found.some(isPromisedList)).map(([name]) => name);
  // Lists are known by name alone, whatever type they sit in. If `photos` is `[Photo!]!` in one
  // type and nullable in another, the run stops here, because one rule could not fit both.
  for (const name of listNames) {
    const other = uses.get(name).find(({ type }) => !isNonNullType(type));
    if (other)
      throw new Error(
        `"${name}" is always a list elsewhere, and ${other.where} may be null: give it an alias.`,
      );
  }

  // The smallest value that the type allows: null where it may be null, `[]` for `[Photo!]!`, 0
  // for `Int!`, and '' for `String!` or an enum. The `??` keeps false and 0 as they are. Required
  // objects are filled in turn, down to a nullable field, a list or a plain value.
  function emptyOf(type) {
    if (!isNonNullType(type)) return null;
    if (isListType(type.ofType)) return [];
    if (isObjectType(type.ofType)) return emptyRecord(type.ofType.name);
    return { Boolean: false, Float: 0, Int: 0 }[type.ofType.name] ?? '';
  }
  // Holds the fields that any document selects on this type, under their names in the answer. Some
  // document must select from the type, or there is nothing to spread and this throws.
  function emptyRecord(typeName) {
    const fields = [...selected.get(typeName)].sort().map(([name, type]) => [name, emptyOf(type)]);
    return { __typename: typeName, ...Object.fromEntries(fields) };
  }

  // `getNamedType` looks through lists and non-null marks, so a field of many listings counts as
  // well.
  const listingNames = [...uses]
    .filter(([, found]) => found.some(({ type }) => getNamedType(type).name === LISTING))
    .map(([name]) => name);

  const members = Object.values(schema.getTypeMap())
    .filter(isUnionType)
    .flatMap((union) => union.getTypes())
    .map(({ name }) => name);
  // Fragments on types that belong to no union are dropped here.
  const unionMembers = [...typesOfFragments].filter((name) => members.includes(name));

  return [
    '// Written by `npm run codegen`, and committed: the app is also built without it.',
    '/** The types by which documents tell one member of a union from another. */',
    `export const unionMembers = ${write(unionMembers.sort())};`,
    '/** Where an answer has one of these, it is a list. */',
    `export const listNames = ${write(listNames.sort())};`,
    "/** Where an answer has one of these, it is a booking's listing. */",
    `export const listingNames = ${write(listingNames.sort())};`,
    `export const makeEmptyListing = () => (${write(emptyRecord(LISTING))});`,
    '',
  ].join('\n');
};
