// Holds the house to its plan, however an import is written: calls go down, rooms form no circle, and nobody
// passes a feature's door.
import fs from 'node:fs';
import path from 'node:path';
import ts from 'typescript';

/** From the top down. The server may use the last of them only. */
const LAYERS = ['routes', 'start', 'features', 'shell', 'ui', 'services', 'platform', 'domain'];

type Import = { from: string; to: string };

const isTest = (file: string) => /\.test\.tsx?$/.test(file);

function importsBelow(folder: string): Import[] {
  const files = fs.readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => path.join(folder, file));
  return files
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap((from) =>
      ts.preProcessFile(fs.readFileSync(from, 'utf8'), true, true).importedFiles.flatMap(({ fileName }) => {
        if (fileName.startsWith('@/')) return { from, to: path.join('src', fileName.slice(2)) };
        return fileName.startsWith('.') ? { from, to: path.join(path.dirname(from), fileName) } : [];
      }),
    );
}

const layerOf = (file: string) => (file.startsWith('src/') ? LAYERS.indexOf(file.split('/')[1]) : -1);

/** A folder of `src/features` or `server/world`. What stands loose in the latter is its ground, and no room. */
const roomOf = (file: string) => /^(src\/features|server\/world)\/[^/]+(?=\/)/.exec(file)?.[0];

function faultOf({ from, to }: Import) {
  if (to.startsWith('src/features/') && roomOf(to) !== roomOf(from) && to.split('/').length > 4)
    return 'passes a door: only the files that stand directly in a feature are for others';
  if (isTest(from)) return;
  if (layerOf(to) >= 0 && layerOf(to) < layerOf(from)) return 'calls up';
  if (from.startsWith('server/') && to.startsWith('src/') && !to.startsWith('src/domain'))
    return 'is more of the app than the server may know';
}

function findCircles(imports: Import[]) {
  const uses = new Map<string, Map<string, Import>>();
  for (const edge of imports) {
    const [from, to] = [roomOf(edge.from), roomOf(edge.to)];
    if (from && to && from !== to && !isTest(edge.from)) uses.set(from, (uses.get(from) ?? new Map()).set(to, edge));
  }
  const circles: Import[][] = [];
  const cleared = new Set<string>();
  const visit = (room: string, way: Import[]) => {
    const start = way.findIndex(({ from }) => roomOf(from) === room);
    if (start >= 0) circles.push(way.slice(start));
    if (start >= 0 || cleared.has(room)) return;
    for (const [next, edge] of uses.get(room) ?? []) visit(next, [...way, edge]);
    cleared.add(room);
  };
  for (const room of uses.keys()) visit(room, []);
  return circles;
}

const imports = [...importsBelow('src'), ...importsBelow('server')];
const describe = ({ from, to }: Import) => `${from} → ${to}`;
const faults = [
  ...imports.flatMap((edge) => (faultOf(edge) ? `${describe(edge)} ${faultOf(edge)}` : [])),
  ...findCircles(imports).map((circle) => ['A circle of rooms:', ...circle.map(describe)].join('\n  ')),
];

console.log(faults.join('\n') || `${imports.length} imports, all in order`);
process.exit(faults.length ? 1 : 0);
