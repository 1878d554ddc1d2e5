import { SQLite } from '@vorund/korvo-sqlite';
import { phone } from '@vorund/korvo-sqlite/lib/phone';
import * as sqlite from 'expo-sqlite';

/** The phone's own SQLite; in the browser a file that outlives the page. */
export const openChatDatabase = () => SQLite({ platform: phone(sqlite), onLog: (text) => console.log(text) });
