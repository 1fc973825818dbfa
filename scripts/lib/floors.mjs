import { importsOf } from './imports.mjs';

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

const floorOf = (file) => FLOORS.findIndex((rooms) => rooms.some((room) => file.startsWith(`src/${room}/`)));
