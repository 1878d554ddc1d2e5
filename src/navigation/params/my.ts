// biome-ignore lint/complexity/noBannedTypes: its first screens are on their way
export type MyParams = {};
