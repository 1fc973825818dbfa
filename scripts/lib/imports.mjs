import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

/** Biome's rule against imports cannot tell a type from a value, and a type may come from above. */
const VALUE_IMPORT = /^(?:import|export) (?!type )(?:[^;'=]*? from )?'([^']+)'|(?<!typeof )\bimport\('([^']+)'\)/gm;

/** The project's modules that a file takes values from: their paths from the root, without their extensions. */
export function importsOf(file) {
  return [...readFileSync(path.join(root, file), 'utf8').matchAll(VALUE_IMPORT)].flatMap((match) => {
    const name = match[1] ?? match[2];
    if (name.startsWith('#/')) return [`src/${name.slice(2)}`];
    if (name.startsWith('#')) return [name.slice(1)];
    return name.startsWith('.') ? [path.posix.join(path.posix.dirname(file), name)] : [];
  });
}
