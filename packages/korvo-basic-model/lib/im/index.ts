import { type Action, defineModel, handleError, own, succeeded, type Tools } from '@vorund/korvo-util';
import { authApi } from '@vorund/korvo-ws-api';
import { v4 as uuid } from 'uuid';
import type { ChatMessage, Conversation } from '../records/chat';
import { createChannel } from './channel';
import { ChatClient } from './client';
import { isOpen } from './lists';
import { chatSettings } from './settings';
import { ownJids, showAndSave, showAsRead, showSaved, timeAfter } from './shown';

const state = {
  xmppConnStatus: null as string | null,
  /** The conversation that the person has open. */
  focusChat: null as Conversation | null,
  chats: [] as Conversation[],
  messages: [] as ChatMessage[],
  /** The ids of the messages that wait for a connection. */
  waiting: [] as string[],
};

/** Settles when the store no longer holds this session, however it ended. */
async function endOfSession({ select, take }: Tools, sessionId: string) {
  while (select(({ user }) => user?.sessionId) === sessionId) {
    await Promise.race([take('user/updateState'), take('user/clear')]);
  }
}

/** The chat of one store. */
export function createIm() {
  const channel = createChannel();
  let arrived: ChatMessage[] = [];
  let client: ChatClient | undefined;
  let isWatched = false;

  return defineModel('im', '即时通信', {
    state,
    effects: {
      xmppConnect: own('sessionId', async (tools) => {
        const { payload, put, call, settle } = tools;
        put({ type: 'watchXMPPChannel' });
        client?.close();
        const show = (action: Action) => {
          if (client === mine) channel.put(action);
        };
        const mine: ChatClient = new ChatClient(show, async () => {
          const answer = await call(authApi.plfuserGetSession, undefined, { unchecked: true });
          if (!succeeded(answer)) return void settle(answer);
          const { jid, jidPassword } = answer.data.user;
          const { decrypt } = await import('./ciphers');
          const password = decrypt(chatSettings().passwordKey, jidPassword);
          return { ...payload, myJid: jid, password, secret: jidPassword };
        });
        client = mine;
        void endOfSession(tools, payload.sessionId).then(() => mine.close());
        showSaved(tools).catch(handleError);
        await mine.start();
      }),
      xmppDisconnect: own('', async () => client?.close()),
      /** Runs as long as the process, once. */
      watchXMPPChannel: own('', async ({ put }) => {
        if (isWatched) return;
        isWatched = true;
        chatSettings().onReturn(() => client?.retry());
        for (;;) for (const action of await channel.take()) put(action);
      }),
      /** Takes one message or several. All that arrive in one go are saved together. */
      __saveMessage: own('message', async ({ payload, ...store }) => {
        arrived = arrived.concat(payload.message);
        await null;
        const messages = arrived;
        arrived = [];
        if (messages.length === 0) return;
        const focus = store.select(({ im }) => im.focusChat);
        showAndSave(
          store,
          messages.map((message) => ({ ...message, isRead: isOpen(focus, message) ? 1 : 0 })),
        );
      }),
      focusChat: own('chat', async ({ payload, ...store }) => {
        store.put({ type: 'updateState', payload: { focusChat: payload.chat } });
        showAsRead(store, payload.chat);
      }),
      sendChatMessage: own('toJid body html', async ({ payload, ...store }) => {
        const { myJid, companyJid } = ownJids(store);
        const message: ChatMessage = {
          myJid,
          companyJid,
          messageId: uuid(),
          type: 'chat',
          xmlns: 'jabber:client',
          fromJid: myJid,
          fromBareJid: myJid,
          toJid: payload.toJid,
          timestamp: timeAfter(store, payload.toJid),
          body: payload.body ?? '',
          html: payload.html ?? '',
          isRead: 1,
        };
        showAndSave(store, [message], true);
        client?.send(message);
      }),
    },
  });
}

export const im = createIm();
