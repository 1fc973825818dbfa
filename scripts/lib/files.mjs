import { readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

/** Every file below a folder of the project, by its path from the root. */
export const filesIn = (folder) =>
  readdirSync(path.join(root, folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => path.relative(root, path.join(entry.parentPath, entry.name)).replaceAll(path.sep, '/'))
    .sort();

export const isTest = (file) => /\.test\.tsx?$/.test(file);
