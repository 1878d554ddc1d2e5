/** Names have no digits, job numbers have: a text with one finds people by their numbers, any other by their names. */
export const byNameOrNumber =
  <T extends { pno?: string }>(people: T[], byName: (text: string) => T[]) =>
  (text: string) => {
    if (!/\d/.test(text)) return byName(text);
    const number = text.trim().toUpperCase();
    return people.filter(({ pno }) =>
      String(pno ?? '')
        .toUpperCase()
        .includes(number),
    );
  };
