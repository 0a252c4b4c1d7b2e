// After a change of the scenes, with ffmpeg on the path: npx tsx server/films/writeFilms.ts
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import sharp from 'sharp';
import { WIDTH } from '../pictures/posters/canvas';
import { scenes } from '../pictures/posters/moving';
import { songFile } from '../songs/songs';

const HEIGHT = 1920;
/** Four bars of the song. */
const SECONDS = (16 * 60) / 118;
const FRAMES = 244;
/** Two films, two halves of one song. */
const SONG_STARTS = { kinetic: 0, kaleidoscope: SECONDS };

async function main() {
  const folder = mkdtempSync(path.join(tmpdir(), 'films-'));
  writeFileSync(`${folder}/song.wav`, songFile('low-water-lights') ?? '');
  for (const name of ['kinetic', 'kaleidoscope'] as const) {
    for (let frame = 0; frame < FRAMES; frame++) {
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH / 2}" height="${HEIGHT / 2}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${scenes[name](frame / FRAMES, HEIGHT)}</svg>`;
      await sharp(Buffer.from(svg)).toFile(`${folder}/${frame}.png`);
    }
    execFileSync('ffmpeg', [
      ...['-y', '-loglevel', 'error', '-framerate', `${FRAMES / SECONDS}`, '-i', `${folder}/%d.png`],
      ...['-ss', `${SONG_STARTS[name]}`, '-t', `${SECONDS}`, '-i', `${folder}/song.wav`],
      ...'-c:v libx264 -preset slow -crf 27 -maxrate 700k -bufsize 1400k -pix_fmt yuv420p -c:a aac -b:a 64k -movflags +faststart'.split(
        ' ',
      ),
      path.join(__dirname, `${name}.mp4`),
    ]);
  }
  rmSync(folder, { recursive: true });
}

main();
