import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

/** The rooms of `src/`, from the ground up. */
const FLOORS = [
  ['models', 'i18n', 'platform', 'assets'],
  ['store'],
  ['services'],
  ['navigation'],
  ['views'],
  ['shell'],
];
const KIT = 'src/views/components/';

/** Biome's rule against imports cannot tell a type from a value, and a type may come from above. */
const VALUE_IMPORT = /^(?:import|export) (?!type )(?:[^;'=]*? from )?'([^']+)'|(?<!typeof )\bimport\('([^']+)'\)/gm;

/** The values that these files take from a higher floor, and the features' views that the kit takes. */
export const findUpwardImports = (files) =>
  files.flatMap((file) => {
    if (floorOf(file) < 0) return [`${file} stands in no room: see docs/architecture.md.`];
    return importsOf(file).flatMap((target) => {
      if (floorOf(target) > floorOf(file)) return [`${file} imports ${target} from a higher floor.`];
      const isFeature = target.startsWith('src/views/') && !target.startsWith(KIT);
      return file.startsWith(KIT) && isFeature ? [`${file} brings a feature into the kit: ${target}.`] : [];
    });
  });

function importsOf(file) {
  return [...readFileSync(path.join(root, file), 'utf8').matchAll(VALUE_IMPORT)].flatMap((match) => {
    const name = match[1] ?? match[2];
    if (name.startsWith('#/')) return [`src/${name.slice(2)}`];
    return name.startsWith('.') ? [path.posix.join(path.posix.dirname(file), name)] : [];
  });
}

const floorOf = (file) => FLOORS.findIndex((rooms) => rooms.some((room) => file.startsWith(`src/${room}/`)));
