/*
 * Renders LagunexSvg along both of its routes: a name is looked up in the icon tables, an address
 * is fetched and parsed. The tests by address share one list of open requests, filled by a
 * replaced fetch. There the order matters: rendering makes the request, answer resolves it, and
 * only then is there a document to inspect.
 */
import { act, render, screen } from '@testing-library/react-native';
import Svg, { Circle, ForeignObject, Image, LinearGradient, Path, Rect } from 'react-native-svg';
import { findDrawing } from './findDrawing';
import { LagunexSvg, type LagunexSvgProps } from './LagunexSvg';
import { AmenitiesIcons } from './tables/AmenitiesIcons';
import { LagunexIcons } from './tables/LagunexIcons';
import { WakeupChecklistIcons } from './tables/WakeupChecklistIcons';

/**
 * Undefined while no Svg is mounted, which lets a test assert that nothing is drawn yet.
 */
const drawn = () => screen.UNSAFE_queryByType(Svg)?.props;

describe('by name', () => {
  // The flag matters only when no table has the name: Trampoline then expects the amenity drawing,
  // while DIVING expects Default in spite of the flag. The key constructor is inherited by each
  // table but owned by none, so it counts as unknown.
  test.each<[LagunexSvgProps, React.ComponentType]>([
    [{ icon: 'pool' }, AmenitiesIcons.pool],
    [{ icon: 'Gear' }, WakeupChecklistIcons.Gear],
    [{ icon: 'APARTMENT' }, LagunexIcons.Default],
    [{ icon: 'constructor' }, LagunexIcons.Default],
    [{}, LagunexIcons.Default],
    [{ icon: 'DIVING', showDefaultForAmenity: true }, LagunexIcons.Default],
    [{ icon: 'Trampoline', showDefaultForAmenity: true }, AmenitiesIcons.additionalBackyard],
  ])('%j finds its drawing', (props, Expected) => {
    // The query goes by component identity, because Jest replaces the drawing files and their
    // output would not tell two rows apart.
    render(<LagunexSvg {...props} />);
    expect(screen.UNSAFE_queryByType(Expected)).not.toBeNull();
  });

  // There is a close among the keys of icons.ts and glyphs.ts, but findDrawing searches neither.
  test('the case of a name counts', () => {
    expect(findDrawing('close')).toBeUndefined();
  });

  // A fill serves as ink when no color is given, so white with height 40 becomes color white, and
  // the width follows as 40 * 24 / 24 = 40. The fill none asks for no paint and falls back to the
  // default ink, and blue wins over white because color is read first.
  test.each<[LagunexSvgProps, object]>([
    [{ icon: 'HotTub' }, { color: '#606A76', width: 24, height: 24 }],
    [
      { icon: 'HotTub', fill: 'white', height: 40 },
      { color: 'white', width: 40, height: 40 },
    ],
    [{ icon: 'HotTub', fill: 'none' }, { color: '#606A76' }],
    [{ icon: 'HotTub', fill: 'white', color: 'blue' }, { color: 'blue' }],
    [{ icon: 'Check', fill: 'white' }, { color: 'white' }],
  ])('%j is inked and sized, never flooded', (props, expected) => {
    render(<LagunexSvg {...props} />);
    expect(drawn()).toMatchObject(expected);
    // A fill handed on to the Svg would flood drawings made of strokes, so it has to arrive as
    // color alone.
    expect(drawn()).not.toHaveProperty('fill');
  });

  // Given alone, as in the table above, fill inks the tick; it colours the disc only when color is
  // there as well.
  test('a tick with two colours stands on a disc', () => {
    render(<LagunexSvg icon="Check" color="white" fill="green" />);
    expect(screen.UNSAFE_getByType(Circle).props.fill).toBe('green');
  });

  // The testID does reach the drawing, but that is aria-hidden and the query skips hidden
  // elements. A label wraps the drawing in a View that carries the role and the name.
  test('only a labelled icon reaches a screen reader', () => {
    render(<LagunexSvg icon="Lock" testID="lock" />);
    expect(screen.queryByTestId('lock')).toBeNull();

    screen.rerender(<LagunexSvg icon="Lock" accessibilityLabel="Locked" />);
    expect(screen.getByRole('img')).toHaveAccessibleName('Locked');
  });
});

describe('by address', () => {
  // The default box is 300 by 100, so a height is a third of its width.
  const svg = (body = '<rect/>', box = '0 0 300 100') => `<svg viewBox="${box}">${body}</svg>`;
  // Requests stay listed after their answer; resolving one a second time changes nothing.
  let waiting: { url: string; resolve: (response: object) => void }[];

  // Answers every request made so far for the address. The async act lets the promise chain of
  // fetching, parsing and setting state finish before the test goes on.
  const answer = (url: string, body: string, status = 200) =>
    act(async () => {
      for (const request of waiting.filter((each) => each.url === url)) {
        request.resolve({ ok: status === 200, status, text: async () => body });
      }
    });

  beforeEach(() => {
    waiting = [];
    Object.assign(globalThis, {
      fetch: (url: string) => new Promise((resolve) => waiting.push({ url, resolve })),
    });
  });
  // Puts back spies such as the one on console.error; fetch is a plain assignment, made anew
  // before each test.
  afterEach(() => jest.restoreAllMocks());

  test('without an address, `onlyUrl` draws and fetches nothing', () => {
    render(<LagunexSvg icon="Lock" onlyUrl />);
    expect(screen.toJSON()).toBeNull();
    expect(waiting).toEqual([]);
  });

  // With the ratio wanted, 150 * 100 / 300 gives a height of 50, and the ink is black. With both
  // sides given they pass unchanged, and color never reaches a remote document. A width alone,
  // without the ratio, is not applied at all.
  test.each<[LagunexSvgProps, unknown[]]>([
    [{ width: 150, calculateAspectRatio: true }, [150, 50, 'black']],
    [{ width: 150, height: 20, color: 'red' }, [150, 20, undefined]],
    [{ width: 150 }, [undefined, undefined, undefined]],
  ])('%j sizes the document', async (props, expected) => {
    render(<LagunexSvg icon="Lock" url="a" {...props} />);
    // The address takes the place of the name, so Lock is not drawn even while the document loads.
    expect(drawn()).toBeUndefined();

    await answer('a', svg());
    expect([drawn()?.width, drawn()?.height, drawn()?.color]).toEqual(expected);
  });

  test('one whose size is known keeps its place while it loads', () => {
    render(<LagunexSvg url="a" width={150} height={20} />);
    expect(screen.root).toHaveStyle({ width: 150, height: 20 });
  });

  // The change of address runs the cleanup of the first effect, which marks its answer as out of
  // date. The two view boxes tell which document is on screen.
  test('a late answer does not replace the current one', async () => {
    render(<LagunexSvg url="slow" />);
    screen.rerender(<LagunexSvg url="quick" />);
    await answer('quick', svg('', '0 0 2 2'));
    await answer('slow', svg('', '0 0 1 1'));

    expect(drawn()?.viewBox).toBe('0 0 2 2');
  });

  // The first three fail while loading, so no document is ever set. The last one parses and throws
  // only when rendered, which is for QuietBoundary to catch.
  test.each([
    ['an error status', svg(), 404],
    ['a web page', '<html><body>Sign in to this network</body></html>', 200],
    ['a broken document', '<svg><g></svg>', 200],
    ['a document that throws while it is drawn', svg('<constructor/>'), 200],
  ])('%s draws nothing, and the next address draws again', async (_, body, status) => {
    // React reports an error caught by a boundary through console.error, which would clutter the
    // test output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    render(<LagunexSvg url="bad" />);
    await answer('bad', body, status);
    expect(screen.toJSON()).toBeNull();

    // The boundary is keyed by address, so a new one mounts afresh and forgets the earlier
    // failure.
    screen.rerender(<LagunexSvg url="good" />);
    await answer('good', svg());
    expect(drawn()).toBeDefined();
  });

  test('two documents on a page each keep their own gradient', async () => {
    render(
      <>
        <LagunexSvg url="a" />
        <LagunexSvg url="a" />
      </>,
    );
    await answer(
      'a',
      svg(
        '<defs><linearGradient id="sun"><stop offset="0" stop-color="gold"/></linearGradient></defs><rect fill="url(#sun)"/>',
      ),
    );

    // The ids get a prefix from a counter that runs on across tests, so the test compares them
    // with each other instead of with fixed text. Each Rect must point to the gradient of its own
    // document.
    const references = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => `url(#${props.id})`);
    expect(new Set(references).size).toBe(2);
    expect(screen.UNSAFE_getAllByType(Rect).map(({ props }) => props.fill)).toEqual(references);
  });

  test('of a hostile document only the picture is left', async () => {
    render(<LagunexSvg url="a" />);
    await answer(
      'a',
      svg(`<script>steal()</script><foreignObject><p>Pay here</p></foreignObject>
        <rect onclick="steal()" style="position:fixed;fill:red"/>
        <image href="javascript:steal()"/><path d="nonsense"/>`),
    );

    // Elements with a foreign tag are dropped together with their content.
    expect(screen.UNSAFE_queryByType(ForeignObject)).toBeNull();
    expect(screen.UNSAFE_getByType(Rect).props).not.toHaveProperty('onclick');
    // Only position is taken out of the style; the paint stays.
    expect(screen.UNSAFE_getByType(Rect).props.style).toEqual({ fill: 'red' });
    // An href is kept only if it starts with #, http:, https: or data:image/.
    expect(screen.UNSAFE_getByType(Image).props.href).toBeUndefined();
    // Path data has to begin with a move command, m or M, or be blank.
    expect(screen.UNSAFE_getByType(Path).props.d).toBeUndefined();
  });
});
