import { type Envelope, type Json, SUCCESS } from '@vorund/korvo-util';

/** Joins a run of JSON objects into one envelope. An object with a failure code is the whole answer. */
export function joinStream(text: string): Envelope {
  const data: Json[] = [];
  for (const piece of splitObjects(text)) {
    const answer = JSON.parse(piece);
    if (answer.code != null && String(answer.code) !== SUCCESS) return answer;
    data.push(answer.data ?? null);
  }
  return { code: SUCCESS, data };
}

/** Cuts where the braces close; those inside text values do not count. */
function* splitObjects(text: string) {
  let start = 0;
  let depth = 0;
  let inText = false;
  for (let i = 0; i < text.length; i++) {
    const char = text[i];
    if (inText) {
      if (char === '\\') i++;
      else if (char === '"') inText = false;
    } else if (char === '"') inText = true;
    else if (char === '{') depth++;
    else if (char === '}' && --depth === 0) {
      yield text.slice(start, i + 1);
      start = i + 1;
    }
  }
  const rest = text.slice(start);
  if (rest.trim()) yield rest;
}
