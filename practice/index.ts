import { createChatServer } from './chat/server';
import { signInNumbers } from './people';
import { createServer } from './server';

const port = Number(process.env.PRACTICE_PORT ?? 4000);
const chatPort = Number(process.env.PRACTICE_CHAT_PORT ?? 5280);

async function start() {
  await (await createServer()).listen({ port, host: '0.0.0.0' });
  await (await createChatServer()).listen({ port: chatPort, host: '0.0.0.0' });
  console.log(`The practice service answers on port ${port}, its chat on ${chatPort}. Sign in as:`);
  for (const { mobile, label } of signInNumbers) console.log(`  ${mobile}  ${label}`);
}

void start();
