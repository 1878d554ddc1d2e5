import { version } from '../../package.json';
import { HOSTS } from './hosts';

/** The build writes the stage: "pre", "test", another word for a development run, nothing for production. */
const STAGE = process.env.EXPO_PUBLIC_STAGE || undefined;

export const appConfig = { VERSION: version, ENV: 'production', STAGE, ...HOSTS } as const;

const LABELS: Record<string, string> = { pre: '预生产环境', test: '测试环境' };

/** Names a build that is not for production, beside the sign-in title and the tabs. */
export const stageLabel = (stage = appConfig.STAGE) => (stage ? (LABELS[stage] ?? '开发环境') : undefined);
