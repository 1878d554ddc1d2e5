import { useRoute } from '@react-navigation/native';

/** Whose record a screen was opened with: a person's own, or, without a word, anybody's for who keeps the records. */
export type RecordContext = 'self' | undefined;

/** People see their own records with the private parts masked, and change nothing there. */
export const useIsOwn = () => (useRoute().params as { context?: string } | undefined)?.context === 'self';
