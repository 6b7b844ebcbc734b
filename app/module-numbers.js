const { isAbsolute, join, relative, sep } = require('node:path');
const laterPackages = require('./later-packages.json');

const root = join(__dirname, '..');

/** Runs before all others, so that it can bring what they need. */
const FIRST = join(__dirname, 'platform/later-code.web.ts');

/** Numbers the modules of a browser build: below zero are those that a start does without. */
module.exports = function numberModules() {
  const numbers = new Map([[FIRST, 0]]);
  let start = 0;
  let later = 0;
  return (path) => {
    if (!numbers.has(path)) numbers.set(path, isLater(path) ? --later : ++start);
    return numbers.get(path);
  };
};

function isLater(path) {
  if (!isAbsolute(path)) return false;
  const name = relative(root, path).split(sep).join('/');
  return laterPackages.some((folder) => name.startsWith(folder));
}
