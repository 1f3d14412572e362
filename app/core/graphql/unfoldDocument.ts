import {
  type DocumentNode,
  type FieldNode,
  type InlineFragmentNode,
  Kind,
  type SelectionNode,
  type SelectionSetNode,
} from 'graphql';
import { unionMembers } from './schemaFacts';

type Selected = FieldNode | InlineFragmentNode;

const { FIELD, FRAGMENT_DEFINITION, INLINE_FRAGMENT, NAME, OPERATION_DEFINITION } = Kind;
const TYPE_NAME: FieldNode = { kind: FIELD, name: { kind: NAME, value: '__typename' } };
const MEMBERS = new Set(unionMembers);

/**
 * The document as it is sent. A server refuses it for one type that it doesn't know, and a fragment names its type. So
 * its fields take the place of every fragment but those whose type tells one member of a union from another. Each record
 * is asked for its type, by which it is stored.
 */
export function unfoldDocument(document: DocumentNode): DocumentNode {
  const fragments = new Map(
    document.definitions.flatMap((each) =>
      each.kind === FRAGMENT_DEFINITION ? [[each.name.value, each] as const] : [],
    ),
  );

  const list = ({ selections }: SelectionSetNode) => selections.flatMap(open);

  function open(selection: SelectionNode): Selected | Selected[] {
    if (selection.kind === FIELD) return selection;
    const fragment = selection.kind === INLINE_FRAGMENT ? selection : fragments.get(selection.name.value);
    if (!fragment) return [];
    const { typeCondition, selectionSet } = fragment;
    const { directives } = selection;
    const isTold = typeCondition && MEMBERS.has(typeCondition.name.value);
    if (!isTold && !directives?.length) return list(selectionSet);
    return {
      kind: INLINE_FRAGMENT,
      typeCondition: isTold ? typeCondition : undefined,
      directives,
      selectionSet,
    };
  }

  /** What several fragments ask for stands there once. */
  function unfold(set: SelectionSetNode, ...added: FieldNode[]): SelectionSetNode {
    const selected = new Map<unknown, Selected>();
    for (const each of [...list(set), ...added]) {
      const key = each.directives?.length ? each : nameOf(each);
      selected.set(key, join(selected.get(key), each));
    }
    const selections = [...selected.values()].map((each) => ({
      ...each,
      // Apollo walks through each list of each field, also the empty ones.
      ...(each.kind === FIELD && { arguments: unlessEmpty(each.arguments) }),
      directives: unlessEmpty(each.directives),
      ...(each.selectionSet && { selectionSet: unfold(each.selectionSet, TYPE_NAME) }),
    }));
    return { ...set, selections };
  }

  const operations = document.definitions.flatMap((each) =>
    each.kind === OPERATION_DEFINITION ? { ...each, selectionSet: unfold(each.selectionSet) } : [],
  );
  // A fragment alone is only read from the cache.
  return operations.length > 0 ? { ...document, definitions: operations } : document;
}

const unlessEmpty = <Item>(items?: readonly Item[]) => (items?.length ? items : undefined);

const nameOf = (selected: Selected) =>
  selected.kind === FIELD
    ? (selected.alias ?? selected.name).value
    : `on ${selected.typeCondition?.name.value}`;

function join<Node extends Selected>(former: Selected | undefined, latter: Node): Selected {
  if (!former?.selectionSet || !latter.selectionSet) return latter;
  const selections = [...former.selectionSet.selections, ...latter.selectionSet.selections];
  return { ...latter, selectionSet: { ...latter.selectionSet, selections } };
}
