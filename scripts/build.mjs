import { env, fail, installPackages, run } from './prepare.mjs';

const STAGES = ['production', 'pre', 'test'];

const stage = process.argv[2] ?? process.env.STAGE ?? 'production';
if (!STAGES.includes(stage)) fail(`The stage is one of ${STAGES.join(', ')}, not ${stage}.`);
if (stage !== 'test' && !process.env.EXPO_PUBLIC_XMPP_PASSWORD_KEY)
  fail(`Nobody could chat: a build of the stage ${stage} needs its key in EXPO_PUBLIC_XMPP_PASSWORD_KEY.`);

installPackages();
const built = run(`npx expo export -p web -p android -p ios --output-dir dist/${stage}`, {
  ...env,
  CI: '1',
  EXPO_PUBLIC_STAGE: stage === 'production' ? '' : stage,
});
if (!built) fail(`The bundles of the stage ${stage} could not be built.`);
console.log(`The browser, Android and iOS bundles of the stage ${stage} are in dist/${stage}.`);
