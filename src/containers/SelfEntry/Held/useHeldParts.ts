import { useState } from 'react';

/**
 * Several parts that one screen holds. Each change is handed back at once, with all that follows from it; what was entered
 * stays, should the next change need it again.
 */
export function useHeldParts<P extends object>(
  received: P,
  onDone: (parts: P) => void,
  settle = (parts: P) => parts,
) {
  const [parts, setParts] = useState(received);
  const change = (patch: Partial<P>) => {
    const held = { ...parts, ...patch };
    setParts(held);
    onDone(settle(held));
  };
  return [settle(parts), change] as const;
}
