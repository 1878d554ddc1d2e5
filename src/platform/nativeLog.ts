import { NativeModules, Platform } from 'react-native';

type Line = (line: string) => void;

const lineOf = (values: unknown[]) =>
  values
    .filter((value) => typeof value === 'string' || (typeof value === 'object' && value !== null))
    .map((value) => `${typeof value === 'string' ? value : JSON.stringify(value)} `)
    .join('');

/** On iOS the log goes to the system's own; without the module it goes nowhere. */
export function routeLog() {
  if (Platform.OS !== 'ios') return;
  const { logDebug, logError }: { logDebug?: Line; logError?: Line } = NativeModules.NativeLogModule ?? {};
  console.log = (...values) => logDebug?.(lineOf(values));
  console.error = (...values) => logError?.(lineOf(values));
}
