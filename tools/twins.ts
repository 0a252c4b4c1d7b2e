// The type check sees only the phone's files. This holds each `.web` twin against its own: whatever the phone's file
// exports, the twin exports too, in a type that can take its place.
import fs from 'node:fs';
import path from 'node:path';
import ts from 'typescript';

const exists = (module: string) => ['.ts', '.tsx'].some((ending) => fs.existsSync(path.join('src', module + ending)));
const modules = fs
  .readdirSync('src', { recursive: true, encoding: 'utf8' })
  .flatMap((file) => /^(.+)\.web\.tsx?$/.exec(file)?.[1] ?? [])
  .filter(exists);

const check = path.resolve('src/twins.ts');
const lines = modules.map(
  (module) => `(twin: typeof import('./${module}.web')): typeof import('./${module}') => twin;`,
);

const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
const { options, fileNames } = ts.parseJsonConfigFileContent(config, ts.sys, '.');
const host = ts.createCompilerHost(options);
host.readFile = (file) => (file === check ? lines.join('\n') : ts.sys.readFile(file));
const program = ts.createProgram([check, ...fileNames.filter((file) => file.endsWith('.d.ts'))], options, host);

const faults = program.getSemanticDiagnostics(program.getSourceFile(check)).map(({ file, start = 0, messageText }) => {
  const module = modules[file?.getLineAndCharacterOfPosition(start).line ?? 0];
  return `src/${module}.web: ${ts.flattenDiagnosticMessageText(messageText, '\n').replaceAll(process.cwd(), '')}`;
});

console.log(faults.join('\n') || `${modules.length} twins fit`);
process.exit(faults.length ? 1 : 0);
