/*
 * Checks the app's GraphQL against the sandbox's terse schema without sending anything. It reads
 * the documents out of the source texts, joins them, splits them by operation, and validates each
 * in the form in which the client would send it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { concatAST, parse, Source, separateOperations, validate } from 'graphql';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { loadTerseSchema, rootFieldsWithoutResolver } from '../sandbox/engine/loadSchema';

const APP = join(__dirname, '..', 'app');

function documentsIn(file: string) {
  // Interpolations are cut out of the templates. The fragments they would insert are found where
  // they are defined, and inserting them too would define them twice.
  const tagged = readFileSync(join(APP, file), 'utf8').matchAll(/\bgql`([^`]*)`/g);
  return [...tagged].map(([, text = '']) => parse(new Source(text.replace(/\$\{[^}]*\}/g, ''), file)));
}

test('a server can answer every operation that the app sends, whatever it calls its types', async () => {
  const texts = readdirSync(APP, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(documentsIn);
  const { documentTransform } = await GraphQLService.createGraphQLClient({ region: 'US' });
  // Each operation gets just the fragments it uses. The result is keyed by name, so operations
  // need distinct names to be checked.
  const operations = Object.entries(separateOperations(concatAST(texts)));

  const refusals = operations.flatMap(([name, document]) =>
    validate(loadTerseSchema(), documentTransform.transformDocument(document)).map(
      ({ message }) => `${name}: ${message}`,
    ),
  );

  // Without this, a search that finds nothing would pass.
  expect(operations).not.toHaveLength(0);
  expect(refusals).toEqual([]);
  expect(rootFieldsWithoutResolver()).toEqual([]);
});
