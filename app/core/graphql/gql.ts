/*
 * Passes on Apollo's document parser and the type of its typed documents.
 */
import { gql as parseDocument } from '@apollo/client';

export type { TypedDocumentNode } from '@apollo/client';

export const gql = parseDocument;
