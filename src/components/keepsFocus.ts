/** For what is pressed while typing. In a browser the input would lose the focus, and a phone's keyboard would close. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };
