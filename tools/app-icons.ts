// Draws the app's icons from the brand's mark into assets/: npx tsx tools/app-icons.ts
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { monogram } from '../src/ui/foundation/icons/markOutlines';

// The mark's width as a part of the picture. Android cuts an adaptive icon down to a circle two thirds as wide.
const pictures = [
  { file: 'icon', size: 1024, mark: 0.68, background: '#000' },
  { file: 'adaptive-icon', size: 1024, mark: 0.5 },
  { file: 'splash', size: 1024, mark: 1 },
  { file: 'favicon', size: 96, mark: 0.84, background: '#000', radius: 22 },
  { file: 'push-icon', size: 96, mark: 1 }, // Android tints it
];

async function draw() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  for (const { file, size, mark, background = 'transparent', radius = 0 } of pictures) {
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(`
      <body style="margin:0">
        <div style="display:grid;place-items:center;height:${size}px;border-radius:${radius}px;background:${background}">
          <svg viewBox="0 0 25 16" width="${size * mark}" fill="#fff" fill-rule="evenodd">
            <path d="${monogram.arcs.join('')}${monogram.letter}"/>
          </svg>
        </div>
      </body>`);
    await page.screenshot({ path: join(__dirname, `../assets/${file}.png`), omitBackground: true });
  }
  await browser.close();
}

draw();
