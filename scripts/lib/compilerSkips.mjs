import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { root } from './run.mjs';

const require = createRequire(import.meta.url);
const CACHE = path.join(root, '.cache', 'compiled.json');

/**
 * The components and hooks that the React Compiler gives up on. It does so without a word, and nothing in them is then
 * memoised. One that is meant to be left alone says `'use no memo'`.
 */
export function findCompilerSkips(files) {
  const known = new Set(existsSync(CACHE) ? JSON.parse(readFileSync(CACHE, 'utf8')) : []);
  const { version } = require('babel-plugin-react-compiler/package.json');
  const compiled = [];
  const skips = files.flatMap((file) => {
    const source = readFileSync(path.join(root, file), 'utf8');
    if (!file.endsWith('.tsx') && !/\buse[A-Z]/.test(source)) return [];
    const digest = createHash('sha1').update(version).update(source).digest('base64');
    const found = known.has(digest) ? [] : skipsIn(file, source);
    if (found.length === 0) compiled.push(digest);
    return found;
  });
  mkdirSync(path.dirname(CACHE), { recursive: true });
  writeFileSync(CACHE, JSON.stringify(compiled));
  return skips;
}

function skipsIn(file, source) {
  const skips = new Set();
  const logEvent = (_file, { kind, detail, data, fnLoc }) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return;
    const line = (detail?.primaryLocation?.() ?? fnLoc)?.start?.line;
    skips.add(`${file}:${line} is skipped by the React Compiler: ${detail?.reason ?? data}`);
  };
  require('@babel/core').transformSync(source, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [[require('babel-plugin-react-compiler'), { target: '19', logger: { logEvent } }]],
  });
  return [...skips];
}
