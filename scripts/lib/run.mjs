import { spawn } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

/** The settings that the environment gives an edition. Only what is built to be served gets them. */
export const editionEnv = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

const baseEnv = {
  PATH: `${path.join(root, 'node_modules', '.bin')}${path.delimiter}${process.env.PATH}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Else the bundler rewrites tsconfig.json.
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  // Nor does anything else read an .env file: no test and no `npm start` may reach a real platform.
  ...Object.fromEntries(Object.keys(editionEnv).map((name) => [name, undefined])),
  EXPO_NO_DOTENV: '1',
};

const children = new Set();
process.on('exit', () => {
  for (const child of children) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));

/** Runs a command in the project's root, and ends this process if it fails. A quiet one speaks only then. */
export async function run(command, args, options) {
  const failure = await attempt(command, args, options);
  if (failure) fail(failure);
}

/** Lets every command finish, and ends this process if any of them failed. */
export async function runEach(commands) {
  const failures = await Promise.all(commands.map(([command, ...args]) => attempt(command, args)));
  if (failures.some(Boolean)) fail(failures.filter(Boolean).join('\n'));
}

/** Resolves with what to say of a failure. */
function attempt(command, args = [], { env, quiet = false } = {}) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...baseEnv, ...env },
    stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    shell: process.platform === 'win32',
  });
  children.add(child);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (text) => {
      output += text;
    });
  }
  return new Promise((resolve) => {
    child.on('error', (error) => resolve(`Could not run ${command}: ${error.message}`));
    child.on('close', (code) => {
      children.delete(child);
      resolve(code === 0 ? undefined : `${output}Failed: ${[command, ...args].join(' ')}`);
    });
  });
}

export function fail(message) {
  console.error(message);
  process.exit(1);
}
