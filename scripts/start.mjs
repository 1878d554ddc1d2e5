import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { env, fail, installPackages } from './prepare.mjs';

// Not every shell can set a variable for one command: `npm start PORT=8091` does the same.
const given = Object.fromEntries(process.argv.slice(2).map((setting) => setting.split('=')));
const { PORT = '8081', PRACTICE_PORT = '4000', PRACTICE_CHAT_PORT = '5280' } = { ...process.env, ...given };
const address = `http://localhost:${PORT}`;

const TSX = 'node_modules/tsx/dist/cli.mjs';
const EXPO = 'node_modules/expo/bin/cli';

installPackages();
const ports = Object.entries({ PORT, PRACTICE_PORT, PRACTICE_CHAT_PORT });
const used = await Promise.all(ports.map(([, port]) => answers(port)));
if (used.includes(true)) {
  const others = ports.map(([name, port], place) => `${name}=${used[place] ? Number(port) + 10 : port}`);
  fail(`A port is in use. To take others: npm start ${others.join(' ')}`);
}

// Without `npx` between, so that what is stopped is the program itself.
const children = [
  spawn(process.execPath, [TSX, 'watch', '--clear-screen=false', 'practice/index.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...env, PRACTICE_PORT, PRACTICE_CHAT_PORT },
  }),
  spawn(process.execPath, [EXPO, 'start', '--port', PORT], {
    stdio: ['inherit', 'ignore', 'inherit'],
    env: {
      ...env,
      CI: '',
      EXPO_PUBLIC_STAGE: 'dev',
      EXPO_PUBLIC_TEST_HOST: `http://localhost:${PRACTICE_PORT}`,
      EXPO_PUBLIC_TEST_CHAT_HOST: `http://localhost:${PRACTICE_CHAT_PORT}`,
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

/** Whether somebody listens there already, whom the client would take for its own services. */
function answers(port) {
  return new Promise((resolve) => {
    const socket = connect(port, 'localhost', () => {
      socket.destroy();
      resolve(true);
    });
    socket.on('error', () => resolve(false));
  });
}

/** Asks for the page and its script, so that the address is printed when it opens at once. */
async function firstBundle() {
  for (;;) {
    try {
      const page = await (await fetch(address)).text();
      const script = page.match(/<script src="([^"]+\.bundle[^"]*)"/)?.[1];
      if (script)
        return void (await (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).arrayBuffer());
    } catch {
      // Not listening yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}
