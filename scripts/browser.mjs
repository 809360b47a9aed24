// Finds a Chromium: a setting, the usual names on PATH, or one that is installed for the tests.
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];
const fixed = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

function lookForBrowser() {
  if (existsSync(process.env.CHROMIUM_PATH ?? '')) return process.env.CHROMIUM_PATH;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {}
    }
  }
  return fixed.find((path) => existsSync(path)) ?? playwrightsOwn();
}

function playwrightsOwn() {
  const path = chromium.executablePath();
  // On a bare Linux it may lack a library.
  const runs =
    existsSync(path) && (process.platform !== 'linux' || spawnSync(path, ['--version']).status === 0);
  return runs ? path : undefined;
}

/** Debian's package where we may install it, else the one that Playwright brings for most systems. */
function installBrowser() {
  console.log('Installing Chromium for the tests in a real browser…');
  const quiet = { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
  const hasApt = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
  if (hasApt) {
    spawnSync('apt-get', ['update'], quiet);
    spawnSync('apt-get', ['install', '-y', 'chromium'], quiet);
    const installed = lookForBrowser();
    if (installed) return installed;
  }
  const options = hasApt ? '--no-shell --with-deps' : '--no-shell';
  spawnSync(`npx playwright install ${options} chromium`, { ...quiet, shell: true });
  return lookForBrowser();
}

export function findBrowser({ install = false } = {}) {
  const found = lookForBrowser() ?? (install ? installBrowser() : undefined);
  if (found) return found;
  console.error(
    'No Chromium or Chrome was found: install one, or set CHROMIUM_PATH to its program file, and run this again.',
  );
  process.exit(1);
}

const features = [
  // Chromium renders its own toolbar as web pages, even unseen: seconds of work for each phone that a test starts.
  'InitialWebUI,PreloadTopChromeWebUI,WebUIReloadButton',
  'WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,WebUIOmniboxPopup',
  // What Playwright turns off, whose list this one replaces.
  'AimEnabled,AvoidCorsURLLoaderRestartOnRedirect,AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose,HttpsFirstBalancedModeAutoEnable,HttpsUpgrades,LensOverlay,MediaRouter',
  'NetworkTimeServiceQuerying,OptimizationHints,PaintHolding,PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView,ThirdPartyStoragePartitioning',
];

/** An argument for Chromium. */
export const featuresOff = `--disable-features=${features.join()}`;
