const RUNTIME = '@/root/scripts/awaitModule';

/**
 * A Babel plug-in for the built browser app alone; on the phone, in tests and under `npm run dev` the code runs
 * as written. It marks where `cutScripts` may cut, and makes that place wait for its script:
 *
 * - `() => require('…').Name` in a `ScreenTable` or a `getComponent`, or handed to `lazyPiece`;
 * - `import('…')`.
 */
module.exports = function markLazyModules({ template, types }) {
  // Metro gives the first the module's number. The second is an edge that nothing else makes, so the cut is known.
  const reference = (file) =>
    `require.resolveWeak(${JSON.stringify(file)}), () => require.unstable_importMaybeSync(${JSON.stringify(file)})`;
  const call = (helper, ...args) => template.expression.ast(`require('${RUNTIME}').${helper}(${args})`);

  const marker = {
    ArrowFunctionExpression(arrow) {
      const { object, property, computed } = arrow.node.body;
      const file = types.isIdentifier(object?.callee, { name: 'require' }) && object.arguments[0].value;
      const helper = file && !computed && helperFor(arrow);
      if (helper) arrow.get('body').replaceWith(call(helper, reference(file), JSON.stringify(property.name)));
    },
    Import({ parentPath }) {
      const file = parentPath.get('arguments.0').evaluate().value;
      if (file) parentPath.replaceWith(call('awaitImport', reference(file)));
    },
  };

  // Ahead of the other plug-ins, which take the types away and move functions out of components.
  return { visitor: { Program: (program) => program.traverse(marker) } };
};

function helperFor(arrow) {
  if (arrow.parent.callee?.name === 'lazyPiece') return 'awaitPiece';

  let place = arrow.parentPath;
  while (place.isConditionalExpression() || place.isJSXExpressionContainer()) place = place.parentPath;
  if ((place.node.name ?? place.node.key)?.name === 'getComponent') return 'awaitScreen';

  const tableType = place.isObjectProperty() && place.parentPath.parent.typeAnnotation?.typeName?.name;
  return tableType === 'ScreenTable' ? 'awaitScreen' : undefined;
}
