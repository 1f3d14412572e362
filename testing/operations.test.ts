import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { concatAST, NoUnusedFragmentsRule, parse, Source, specifiedRules, validate } from 'graphql';
import { loadSchema, rootFieldsWithoutResolver } from '../sandbox/engine/loadSchema';

const APP = join(__dirname, '..', 'app');

function documentsIn(file: string) {
  const tagged = readFileSync(join(APP, file), 'utf8').matchAll(/\bgql`([^`]*)`/g);
  return [...tagged].map(([, text = '']) => parse(new Source(text.replace(/\$\{[^}]*\}/g, ''), file)));
}

test('the sandbox can answer every operation that the app sends', () => {
  const documents = readdirSync(APP, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(documentsIn);
  const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);

  const refusals = validate(loadSchema(), concatAST(documents), rules);

  expect(documents).not.toHaveLength(0);
  expect(refusals.map(({ source, message }) => `${source?.name}: ${message}`)).toEqual([]);
  expect(rootFieldsWithoutResolver()).toEqual([]);
});
