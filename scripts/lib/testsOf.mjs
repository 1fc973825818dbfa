import path from 'node:path';
import { filesIn, isTest } from './files.mjs';
import { importsOf } from './imports.mjs';

/** The tests beside these files, and those that import one of them directly. */
export function testsOf(files) {
  const tests = ['app', 'src', 'dev-server', 'test'].flatMap(filesIn).filter(isTest);
  const folders = new Set(files.map((file) => nearestTested(path.posix.dirname(file), tests)));
  const modules = new Set(files.map(withoutExtension));
  return tests.filter(
    (test) => folders.has(path.posix.dirname(test)) || importsOf(test).some((module) => modules.has(module)),
  );
}

/** The folder itself or the next one above it that has tests, within its room. */
function nearestTested(folder, tests) {
  if (tests.some((test) => path.posix.dirname(test) === folder)) return folder;
  return folder.split('/').length > 2 ? nearestTested(path.posix.dirname(folder), tests) : undefined;
}

const withoutExtension = (file) => file.replace(/(\.(web|native|ios|android))?\.tsx?$/, '');
