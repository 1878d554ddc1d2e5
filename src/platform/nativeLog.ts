import { NativeModules, Platform } from 'react-native';

type Line = (line: string) => void;

function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  // In JSON an error says nothing.
  if (value instanceof Error) return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    // A log must not break what it tells of.
    return String(value);
  }
}

const lineOf = (values: unknown[]) =>
  values
    .filter((value) => typeof value === 'string' || (typeof value === 'object' && value !== null))
    .map((value) => `${textOf(value)} `)
    .join('');

/** On iOS the log goes to the system's own; without the module it goes nowhere. */
export function routeLog() {
  if (Platform.OS !== 'ios') return;
  const { logDebug, logError }: { logDebug?: Line; logError?: Line } = NativeModules.NativeLogModule ?? {};
  console.log = (...values) => logDebug?.(lineOf(values));
  console.error = (...values) => logError?.(lineOf(values));
}
