/*
 * Gives small invented source trees to findFolderCircles and compares only how many imports tie
 * each circle, so the wording of those imports does not matter.
 */
import { findFolderCircles } from './folderCircles';

/**
 * The single quotes and the `@/` alias are needed: the finder's pattern matches no other form.
 */
const importing = (target: string) => `import { thing } from '@/${target}';`;

test.each([
  [
    'two features, through different files',
    {
      'screens/App/auth/phone/A.tsx': importing('screens/App/account/B'),
      'screens/App/account/C.tsx': "const load = () => require('@/screens/App/auth/D');",
    },
    [2],
  ],
  [
    "two of the host's features",
    {
      'screens/App/host/photos/A.tsx': importing('screens/App/host/pricing/B'),
      'screens/App/host/pricing/B.tsx': importing('screens/App/host/photos/C'),
    },
    [2],
  ],
  [
    'three topics in a ring',
    {
      'domain/search/a.ts': importing('domain/listings/b'),
      'domain/listings/b.ts': importing('domain/favorites/c'),
      'domain/favorites/c.ts': importing('domain/search/d'),
    },
    [3],
  ],
  [
    'two ways down to one topic, and a topic within itself',
    {
      'domain/search/a.ts': importing('domain/listings/b') + importing('domain/pricing/c'),
      'domain/listings/b.ts': importing('domain/pricing/c'),
      'domain/pricing/lines/d.ts': importing('domain/pricing/c'),
    },
    [],
  ],
])('circles among %s', (_, sources, lengths) => {
  // One number stands for one circle: search to listings to favorites and back is three imports,
  // hence [3]. An empty list means that no circle was found.
  expect(findFolderCircles(sources).map((circle) => circle.length)).toEqual(lengths);
});
