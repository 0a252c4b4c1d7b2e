import fs from 'node:fs';
import path from 'node:path';
import * as library from '.';

test('the index has every member of every module: of a name that two of them export it would have neither', () => {
  const modules = fs
    .readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !/(^index|\.test)\.ts$/.test(file));
  const absent = modules.flatMap((file) =>
    Object.entries(require(path.join(__dirname, file))).flatMap(([name, member]) =>
      (library as Record<string, unknown>)[name] === member ? [] : `${name} of ${file}`,
    ),
  );
  expect(absent).toEqual([]);
});
