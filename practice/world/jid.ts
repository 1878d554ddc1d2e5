/** The chat identity of a person or a company. */
export const jidOf = (id: string) => `${id}@chat.nuvala.example`;
