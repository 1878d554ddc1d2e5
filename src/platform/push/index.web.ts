/** Browsers get no push notices: the chat tells what is new while the page is open. */
export const registerForPush = () => {};
export const unregisterFromPush = async () => {};
