// Makes the projects for Android and iOS, and so runs every config plugin. In a copy: making them edits package.json.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';

const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'vexo-native-'));
for (const name of ['app.config.ts', 'package.json', 'assets'])
  fs.cpSync(name, path.join(copy, name), { recursive: true });
fs.symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));

const { status } = spawnSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: copy, stdio: 'inherit' });
const isWhole = ['android/app/src/main/AndroidManifest.xml', 'ios/Vexo/Info.plist'].every((file) =>
  fs.existsSync(path.join(copy, file)),
);
fs.rmSync(copy, { recursive: true });
process.exit(status === 0 && isWhole ? 0 : 1);
