// Writes src/ui/foundation/tokens/theme.css from the design tokens: npx tsx tools/theme-css.ts
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { FONT_ROLES, THEME, type ThemeMode, TYPE_STEPS } from '../src/ui/foundation/tokens/theme';

export const THEME_CSS = join(__dirname, '../src/ui/foundation/tokens/theme.css');

const kebab = (name: string) => name.replace(/[A-Z]|\d+/g, (part) => `-${part.toLowerCase()}`);

const lines = (indent: number, all: string[]) => all.map((line) => ' '.repeat(indent) + line).join('\n');

const colors = (mode: ThemeMode) => {
  const { radius: _, ...roles } = THEME[mode];
  return lines(
    6,
    Object.entries(roles).map(([role, color]) => `--color-${kebab(role)}: ${color};`),
  );
};

export const themeCss = () => `/* Made by tools/theme-css.ts from theme.ts: change it there. */
@theme {
  --spacing: 0.25rem;
  --radius: ${THEME.dark.radius};
  --tracking-tight: -0.015em;
${lines(
  2,
  Object.entries(FONT_ROLES).map(([role, face]) => `--font-${role}: '${face}';`),
)}
${lines(
  2,
  Object.entries(TYPE_STEPS).flatMap(([step, [size, lineHeight]]) => [
    `--text-${step}: ${size}rem;`,
    `--text-${step}--line-height: ${lineHeight}rem;`,
  ]),
)}
}

@layer theme {
  :root {
    @variant light {
${colors('light')}
      --color-surface: var(--color-background);
    }
    @variant dark {
${colors('dark')}
      --color-surface: ${THEME.dark.input.replace(')', ' / 30%)')};
    }
  }
}
`;

if (require.main === module) writeFileSync(THEME_CSS, themeCss());
