import { useStore } from '../../helpers/store';

/** Another one whenever the chat has told of a request: that it waits for the user, or what has become of it. */
export const useApprovalNews = () =>
  useStore(({ im }) => im.chats.find(({ type }) => type === 'af-notify')?.timestamp);
