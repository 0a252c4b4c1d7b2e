// Finds what ends the app on a phone and nowhere else.
// Animations and gestures run in "worklets", functions that Babel's worklets plugin hands to the phone's UI thread. There
// a worklet may call other worklets only: the call of a plain function ends the app. A browser and jest have one thread
// and never notice. React Compiler runs before the plugin, and takes a callback that uses nothing around it out of its
// function. Then the plugin no longer knows that it belongs to an animation, and leaves it plain.
// The cure for a find: `'worklet';` as the first line of the function that is called.
// Not seen: a plain function that reaches a worklet inside of an object, or as an argument from another file.
import fs from 'node:fs';
import path from 'node:path';
import { parseSync, transformSync, traverse } from '@babel/core';
import { originalPositionFor, TraceMap } from '@jridgewell/trace-mapping';

/** Libraries whose functions know the UI thread. */
const AT_HOME = /^react-native-(reanimated|worklets)$/;
/** These take a plain function first, and call it on the app's own thread. */
const WAYS_BACK = ['scheduleOnRN', 'runOnJS'];
const MAY_HOLD_ONE = /worklet|reanimated|gesture-handler/;
const OTHER_SYSTEM = { ios: /\.(test|web|d|android)\.tsx?$/, android: /\.(test|web|d|ios)\.tsx?$/ };

function compile(file, platform) {
  // What Metro tells Babel about a release build.
  const caller = { name: 'metro', bundler: 'metro', platform, engine: 'hermes', isDev: false, isServer: false };
  const { code, map } = transformSync(fs.readFileSync(file, 'utf8'), {
    filename: path.resolve(file),
    caller: { ...caller, supportsStaticESM: true, supportsReactCompiler: true, projectRoot: process.cwd() },
    compact: false,
    sourceMaps: true,
  });
  return { code, map: new TraceMap(map), tree: parseSync(code, { configFile: false, babelrc: false }) };
}

/** The plain functions that a name may stand for, also by way of other names. A worklet is the result of a call. */
function plainFunctions(binding, seen = new Set()) {
  if (!binding || seen.has(binding)) return [];
  seen.add(binding);
  const assignments = binding.constantViolations.filter((place) => place.isAssignmentExpression());
  const first = binding.path.isVariableDeclarator() ? binding.path.get('init') : binding.path;
  return [first, ...assignments.map((place) => place.get('right'))].flatMap((value) => {
    if (value.isIdentifier()) return plainFunctions(value.scope.getBinding(value.node.name), seen);
    return value.isFunction() ? [value.node] : [];
  });
}

/** What a worklet does with something from outside: it calls it, or hands it to somebody who may. */
function usesOf(worklet, name) {
  const uses = new Set();
  worklet.traverse({
    ReferencedIdentifier({ node, key, parentPath }) {
      if (node.name !== name) return;
      if (parentPath.isCallExpression() && key === 'callee') uses.add('calls');
      else if (!(key === 0 && WAYS_BACK.includes(parentPath.node.callee?.name))) uses.add('hands on');
    },
  });
  return uses;
}

/** Whether this new worklet is for a gesture that calls it on the app's own thread after all. */
function staysHome({ parent, parentPath, scope }, code) {
  const uses = scope.getBinding((parent.left ?? parent.id)?.name)?.referencePaths ?? [parentPath];
  const statements = uses.map((use) => use.getStatementParent().node);
  return statements.some(({ start, end }) => code.slice(start, end).includes('.runOnJS(true)'));
}

function check(platform) {
  const finds = [];
  const imports = []; // calls of what other files export
  const worklets = new Set();
  const files = fs
    .readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => path.join('src', file))
    .filter((file) => /\.tsx?$/.test(file) && !OTHER_SYSTEM[platform].test(file))
    .filter((file) => MAY_HOLD_ONE.test(fs.readFileSync(file, 'utf8')));

  for (const file of files) {
    const { code, map, tree } = compile(file, platform);
    traverse(tree, {
      // The plugin notes beside each worklet what it takes along to the UI thread: `name.__closure = { … }`.
      AssignmentExpression({ node: { left, right }, scope }) {
        if (left.property?.name !== '__closure') return;
        const worklet = left.object.name;
        worklets.add(worklet);
        const factory = scope.getFunctionParent().path; // it gets what is taken along as its argument
        if (staysHome(factory.parentPath, code)) return;
        for (const { key } of right.properties) {
          const uses = usesOf(scope.getBinding(worklet).path, key.name);
          const binding = factory.parentPath.scope.getBinding(key.name);
          if (binding?.kind === 'module' && uses.has('calls'))
            imports.push({
              file,
              worklet,
              name: binding.path.node.imported?.name,
              from: binding.path.parent.source.value,
            });
          else if (uses.size)
            for (const { start, end, loc } of plainFunctions(binding)) {
              const { line } = originalPositionFor(map, loc.end); // where a moved function starts is not known
              finds.push(`${file}:${line}: ${worklet} ${[...uses]} ${code.slice(start, end).replace(/\s+/g, ' ')}`);
            }
        }
      },
    });
  }
  for (const { file, worklet, name, from } of imports)
    if (!AT_HOME.test(from) && !worklets.has(name)) finds.push(`${file}: ${worklet} calls ${name} of ${from}`);
  return { finds, counted: `${files.length} files, ${worklets.size} worklets` };
}

let failed = false;
for (const platform of ['ios', 'android']) {
  const { finds, counted } = check(platform);
  console.log([`${platform}: ${counted}, ${finds.length} calls of a plain function`, ...finds].join('\n  '));
  failed ||= finds.length > 0;
}
process.exit(failed ? 1 : 0);
