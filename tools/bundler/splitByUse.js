// Expo puts every module that two screens share into one file, and loads it before the first screen: whoever opens an
// event would pay for the editor and the door. Here modules travel with those that are needed by the same imports.
const { createHash } = require('node:crypto');

/** Smaller groups are not worth a request: they are copied into the own file of each import that needs them. */
const MIN_SHARED_BYTES = 12_000;

/** A browser reads each script on a thread of its own, so the app's start comes as several. */
const ENTRY_SCRIPTS = 4;

/** Has the browser compile a script while it arrives, beside the page's thread, not each function at its first call. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/** The browser's other half, which loads what is cut here. */
const LOADER = 'importPieces.web.ts';

/** What an update of Expo makes otherwise would give an app that builds, and doesn't start. */
function expectFound(isFound, what) {
  if (!isFound) throw new Error(`tools/bundler/splitByUse.js no longer finds ${what} in what Expo bundles.`);
}

const isImportedLater = ({ data }) => !!data.data.asyncType;

/** A module, and all that has to be there when it runs. */
function neededBy(graph, start, atHand = new Set()) {
  const needed = new Set(atHand.has(start) ? [] : [start]);
  for (const file of needed)
    for (const dependency of graph.dependencies.get(file).dependencies.values()) {
      const next = dependency.absolutePath;
      if (!isImportedLater(dependency) && graph.dependencies.has(next) && !atHand.has(next)) needed.add(next);
    }
  return needed;
}

/** The modules beyond the start, in groups of those that the same `import()` calls need. */
function groupByUse(graph, atStart) {
  const imports = [...graph.dependencies.values()]
    .flatMap(({ dependencies }) => [...dependencies.values()].filter(isImportedLater))
    .map(({ absolutePath }) => absolutePath)
    .filter((file) => graph.dependencies.has(file));
  expectFound(imports.length, 'an import()');
  const usersOf = new Map();
  for (const user of [...new Set(imports)].sort())
    for (const file of neededBy(graph, user, atStart)) usersOf.set(file, [...(usersOf.get(file) ?? []), user]);

  const groups = new Map();
  for (const [file, users] of usersOf) {
    const key = users.join('\n');
    if (!groups.has(key)) groups.set(key, { users, files: [] });
    groups.get(key).files.push(file);
  }
  return [...groups.values()];
}

/** The parts of a bundle: the bundler's runtime, each module's definition by its id, and the calls that start the app. */
function takeApart(source) {
  const launch = source.search(/^__r\(\d+\);$/m);
  expectFound(launch > 0, 'the calls that start the app');
  const [runtime, ...definitions] = source.slice(0, launch).split(/^(?=__d\(function)/m);
  const idOf = (definition) => Number(/,(\d+),(\[[^[]*\]|\{.*\})\);\s*$/.exec(definition.slice(-20_000))?.[1]);
  return { runtime, launch: source.slice(launch), modules: new Map(definitions.map((code) => [idOf(code), code])) };
}

/** Cuts code into so many parts of about one size, between its modules. */
function cut(code, parts) {
  const ends = Array.from({ length: parts - 1 }, (_, index) =>
    code.indexOf('\n__d(function', (code.length * (index + 1)) / parts),
  );
  expectFound(!ends.includes(-1), 'a place to cut the start');
  return [0, ...ends].map((start, index) => code.slice(start, ends[index]));
}

function split(bundle, entryFile, graph, idOf) {
  const { runtime, launch, modules } = takeApart(bundle.source);
  for (const file of graph.dependencies.keys()) expectFound(modules.has(idOf(file)), file);
  // In the bundler's order, which keeps a package's files together, they pack best.
  const codeOf = (files) =>
    [...files]
      .map(idOf)
      .sort((a, b) => a - b)
      .map((id) => modules.get(id))
      .join('');
  const artifact = (name, source, isAsync) => ({
    ...bundle,
    filename: bundle.filename.replace(
      /[^/]+$/,
      `${name}-${createHash('md5').update(source).digest('hex').slice(0, 16)}.js`,
    ),
    metadata: { ...bundle.metadata, isAsync },
    source: COMPILE_AT_ONCE + source,
  });

  const pieces = [];
  const piecesOf = {};
  const addPiece = (name, code, users) => {
    for (const id of users.map(idOf)) piecesOf[id] = [...(piecesOf[id] ?? []), pieces.length];
    pieces.push(artifact(name, code, true));
  };

  const atStart = neededBy(graph, entryFile);
  const ownCode = new Map();
  for (const { users, files } of groupByUse(graph, atStart)) {
    const code = codeOf(files);
    if (users.length > 1 && code.length >= MIN_SHARED_BYTES) addPiece('shared', code, users);
    else for (const user of users) ownCode.set(user, (ownCode.get(user) ?? '') + code);
  }
  for (const [user, code] of ownCode)
    addPiece(/([\w-]+)[^/\w]*(\/index)?\.[.\w]+$/.exec(user)?.[1] ?? 'own', code, [user]);

  const plan = JSON.stringify({ addresses: pieces.map(({ filename }) => `/${filename}`), piecesOf });
  const entry = cut(`${runtime}globalThis.__pieces=${plan};\n${codeOf(atStart)}${launch}`, ENTRY_SCRIPTS);
  return [...entry.map((code) => artifact('entry', code, false)), ...pieces];
}

/** Wraps Expo's serializer. */
module.exports = (serialize) =>
  Object.assign(async (entryFile, preModules, graph, options) => {
    if (graph.transformOptions.platform !== 'web' || options.dev)
      return serialize(entryFile, preModules, graph, options);

    const { splitChunks, includeSourceMaps } = options.serializerOptions ?? {};
    const uncut = { ...options, serializerOptions: { ...options.serializerOptions, splitChunks: false } };
    const whole = await serialize(entryFile, preModules, graph, splitChunks ? uncut : options);
    const scripts = whole.artifacts?.filter(({ type }) => type === 'js');
    if (scripts) expectFound(scripts.length === 1, 'one script');
    if (!splitChunks || includeSourceMaps) return whole; // a map fits the bundle as it was made

    const files = [...graph.dependencies.keys()];
    expectFound(
      files.some((file) => file.endsWith(LOADER)),
      LOADER,
    );
    const idOf = (file) => options.createModuleId(file, { platform: 'web', environment: 'client' });
    const artifacts = whole.artifacts.flatMap((made) =>
      made.type === 'js' ? split(made, entryFile, graph, idOf) : made,
    );
    return { ...whole, artifacts };
  }, serialize);
