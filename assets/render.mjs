// Draws each SVG of this folder into a PNG of its own size: node assets/render.mjs
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findBrowser } from '../scripts/browser.mjs';

const folder = import.meta.dirname;
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const file of readdirSync(folder).filter((name) => name.endsWith('.svg'))) {
  const svg = readFileSync(join(folder, file), 'utf8');
  // The first `width` in whole digits sets both sides, so a drawing has to be square and state its
  // width that way.
  const size = Number(/width="(\d+)"/.exec(svg)[1]);
  await page.setViewportSize({ width: size, height: size });
  // Without these rules the body's margin would shift the drawing.
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  // Keeps transparent areas transparent instead of white.
  await page.screenshot({ path: join(folder, file.replace('.svg', '.png')), omitBackground: true });
}
await browser.close();
