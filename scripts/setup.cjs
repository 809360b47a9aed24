// Runs before `npm start` and `npm test`, also on a machine where nothing is installed yet: it needs nothing but
// Node.js itself, and is written so that an old version can read it and say what is wrong.
var version = process.versions.node.split('.').map(Number);
// Some tools `require` modules, which Node.js can do from 22.12 on, and from 20.19 on in version 20.
var isOld = version[0] < 22 ? version[0] !== 20 || version[1] < 19 : version[0] === 22 && version[1] < 12;
if (isOld) {
  console.error('Norvik needs Node.js 20.19+ or 22.12+; this is ' + process.versions.node + '.');
  process.exit(1);
}

var childProcess = require('child_process');
var fs = require('fs');
var path = require('path');

var root = path.join(__dirname, '..');

function packagesOf(file) {
  try {
    return JSON.parse(fs.readFileSync(path.join(root, file), 'utf8')).packages || {};
  } catch (_) {
    return {};
  }
}

// npm keeps a list of what it has installed. Optional packages are those of other systems.
var wanted = packagesOf('package-lock.json');
var installed = packagesOf('node_modules/.package-lock.json');
var missing = Object.keys(wanted).filter((name) => {
  if (!name || wanted[name].optional) return false;
  return !installed[name] || installed[name].version !== wanted[name].version;
});

if (missing.length > 0) {
  var isNew = !fs.existsSync(path.join(root, 'node_modules'));
  console.log('Installing what the application needs' + (isNew ? ' (a few minutes the first time)…' : '…'));
  var result = childProcess.spawnSync(
    'npm',
    // Also where NODE_ENV says "production", as in many containers.
    [isNew ? 'ci' : 'install', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'],
    { cwd: root, encoding: 'utf8', shell: process.platform === 'win32', maxBuffer: 100000000 },
  );
  if (result.status !== 0) {
    console.error((result.stderr || String(result.error || '')).split('\n').slice(0, 15).join('\n'));
    console.error('The packages could not be installed: is the npm registry reachable? Then try again.');
    process.exit(1);
  }
}

// What the application saves on a device is enciphered under a pass phrase that the build is given. A build from this
// folder gets one of its own, which stays here: see docs/settings.md.
function givePassPhrase() {
  var name = 'EXPO_PUBLIC_STATE_PASS_PHRASE';
  var file = path.join(root, '.env.local');
  var settings = fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '';
  if (process.env[name] || settings.indexOf(name) >= 0) return;
  var letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
  var passPhrase = '';
  while (passPhrase.length < 47) passPhrase += letters.charAt(require('crypto').randomInt(letters.length));
  fs.writeFileSync(file, (settings && settings.trim() + '\n') + name + '=' + passPhrase + '\n', {
    mode: 384,
  });
}
givePassPhrase();
