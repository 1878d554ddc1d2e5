import { spawn } from 'node:child_process';
import { env, installPackages } from './prepare.mjs';

const port = process.env.PORT ?? '8081';
const practicePort = process.env.PRACTICE_PORT ?? '4000';
const chatPort = process.env.PRACTICE_CHAT_PORT ?? '5280';
const address = `http://localhost:${port}`;

const TSX = 'node_modules/tsx/dist/cli.mjs';
const EXPO = 'node_modules/expo/bin/cli';

installPackages();

// Without `npx` between, so that what is stopped is the program itself.
const children = [
  spawn(process.execPath, [TSX, 'watch', '--clear-screen=false', 'practice/index.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...env, PRACTICE_PORT: practicePort, PRACTICE_CHAT_PORT: chatPort },
  }),
  spawn(process.execPath, [EXPO, 'start', '--port', port], {
    stdio: ['inherit', 'ignore', 'inherit'],
    env: {
      ...env,
      CI: '',
      EXPO_PUBLIC_STAGE: 'dev',
      EXPO_PUBLIC_TEST_HOST: `http://localhost:${practicePort}`,
      EXPO_PUBLIC_TEST_CHAT_HOST: `http://localhost:${chatPort}`,
    },
  }),
];

const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
for (const child of children) child.on('exit', (code) => stop(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

// A signal to npm ends only the shell between it and this program.
const shell = process.ppid;
if (process.env.npm_lifecycle_event === 'start') setInterval(() => process.ppid !== shell && stop(0), 1000);

console.log('Making the first bundle; this takes a moment ...');
await firstBundle();
console.log(`\nOpen ${address} and sign in with one of the mobile numbers above.`);

/** Asks for the page and its script, so that the address is printed when it opens at once. */
async function firstBundle() {
  for (;;) {
    try {
      const page = await (await fetch(address)).text();
      const script = page.match(/<script src="([^"]+)"/)?.[1];
      if (script)
        return void (await (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).arrayBuffer());
    } catch {
      // Not listening yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}
