const { spawn } = require('node:child_process');
const { once } = require('node:events');
const { CHAT, PRACTICE } = require('./ports');

/** Starts the practice service. It ends with the journeys. */
module.exports = async () => {
  const env = { ...process.env, PRACTICE_PORT: PRACTICE, PRACTICE_CHAT_PORT: CHAT };
  const service = spawn(process.execPath, ['--import', 'tsx', 'practice/index.ts'], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.once('exit', () => service.kill());
  const end = once(service, 'exit').then(() => {
    throw new Error('The practice service has ended');
  });
  await Promise.race([once(service.stdout, 'data'), end]);
  service.stdout.resume();
};
