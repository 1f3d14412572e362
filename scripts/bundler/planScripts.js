const path = require('node:path');
const { findCuts, reach } = require('./reach');

/**
 * Which files go into which script, the first script first. Two scripts of which neither comes after the other
 * may both hold a file: it is defined once, and no start pays for what only the others share.
 */
function planScripts({ modules, entries, table, nameOf }) {
  const scripts = table.map((script) => ({ ...script, roots: [] }));
  const cuts = findCuts(modules);

  for (const file of cuts) {
    const fitOf = ({ holds }) =>
      Math.max(0, ...holds.filter((start) => nameOf(file).startsWith(start)).map((start) => start.length));
    const [best] = scripts.filter(fitOf).sort((a, b) => fitOf(b) - fitOf(a));
    if (best) best.roots.push(file);
    else scripts.push({ name: freeName(file, scripts), holds: [], after: [], roots: [file] });
  }

  const first = reach(modules, entries);
  const atHand = new Map();
  const later = scripts.map(({ name, after, roots }) => {
    const earlier = new Set([...first.keys(), ...after.flatMap((other) => atHand.get(other))]);
    const files = new Map([...reach(modules, roots)].filter(([file]) => !earlier.has(file)));
    atHand.set(name, [...earlier, ...files.keys()]);
    return { name, after, files };
  });

  return [{ name: 'index', after: [], files: first }, ...later].map((script) => ({
    ...script,
    cuts: cuts.filter((file) => script.files.has(file)),
  }));
}

function freeName(file, scripts) {
  const { name } = path.parse(file);
  return name === 'index' || scripts.some((script) => script.name === name)
    ? `${name}${scripts.length}`
    : name;
}

module.exports = { planScripts };
