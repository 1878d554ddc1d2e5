import { createChatServer } from './chat/server';
import { signInNumbers } from './people';
import { createServer } from './server';

const port = Number(process.env.PRACTICE_PORT ?? 4000);
const chatPort = Number(process.env.PRACTICE_CHAT_PORT ?? 5280);

async function start() {
  await createServer()
    .listen({ port, host: '0.0.0.0' })
    .catch(({ message }) => {
      console.error(`No practice service: ${message}`);
      process.exit(1);
    });
  console.log(`The practice service answers on port ${port}. Sign in as:`);
  for (const { mobile, label } of signInNumbers) console.log(`  ${mobile}  ${label}`);
  // A second practice service is of use without a chat.
  await (await createChatServer())
    .listen({ port: chatPort, host: '0.0.0.0' })
    .catch(({ message }) => console.error(`No chat: ${message}`));
}

void start();
