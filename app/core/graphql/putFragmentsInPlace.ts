import { type DocumentNode, Kind, type SelectionNode, type SelectionSetNode } from 'graphql';

/**
 * A server refuses a document for one type that it doesn't know, and a fragment names its type. So its fields take
 * the place of every fragment but those whose type tells one member of a union from another.
 */
export function putFragmentsInPlace(
  document: DocumentNode,
  isMember: (type: string) => boolean,
): DocumentNode {
  const fragments = new Map(
    document.definitions.flatMap((each) =>
      each.kind === 'FragmentDefinition' ? [[each.name.value, each] as const] : [],
    ),
  );

  const unfold = (set: SelectionSetNode): SelectionSetNode => ({
    ...set,
    selections: set.selections.flatMap((selection): SelectionNode | readonly SelectionNode[] => {
      if (selection.kind === 'Field') {
        return selection.selectionSet
          ? { ...selection, selectionSet: unfold(selection.selectionSet) }
          : selection;
      }
      const fragment = selection.kind === 'InlineFragment' ? selection : fragments.get(selection.name.value);
      if (!fragment) return selection;
      const { typeCondition } = fragment;
      const { directives } = selection;
      const selectionSet = unfold(fragment.selectionSet);
      const isTold = typeCondition && isMember(typeCondition.name.value);
      if (!isTold && !directives?.length) return selectionSet.selections;
      return {
        kind: Kind.INLINE_FRAGMENT,
        typeCondition: isTold ? typeCondition : undefined,
        directives,
        selectionSet,
      };
    }),
  });

  const operations = document.definitions.flatMap((each) =>
    each.kind === 'OperationDefinition' ? { ...each, selectionSet: unfold(each.selectionSet) } : [],
  );
  return operations.length > 0 ? { ...document, definitions: operations } : document;
}
